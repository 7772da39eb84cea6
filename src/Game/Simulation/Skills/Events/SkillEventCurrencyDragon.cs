/*
 * Draws a currency, works out its reward and adds a dragon to the world with random height, speed
 * and lifetime. The reward is the drawn multiplier times the usual amount for that currency, or
 * zero in a time challenge whose first enemy carries no gold; the dragon is added even then.
 */
namespace Simulation;

/// <summary>Calls a dragon that carries one of the allowed currencies, worth a multiple of the usual reward.</summary>
public class SkillEventCurrencyDragon : SkillEvent
{
    /// <summary>
    /// Maps a currency to its reward multiplier; needs at least one entry, or DrawCurrency has
    /// nothing to return.
    /// </summary>
    public Dictionary<CurrencyType, double> allowedCurrencyTypes;
    public float initialX;
    public float yOffset;

    public override void Apply(Unit by)
    {
        const GameMath.RandType NO_SEED = GameMath.RandType.NoSeed;
        World world = by.world;
        (CurrencyType currency, double factor) = DrawCurrency();
        world.AddCurrencyDragon(new CurrencyDragon
        {
            dropCurrency = currency,
            dropAmount = IsWorthless(world) ? 0 : factor * GetReward(world, currency),
            maxTime = GameMath.GetRandomFloat(8f, 10f, NO_SEED),
            direction = 1f,
            speed = GameMath.GetRandomFloat(0.3f, 0.35f, NO_SEED),
            pos = new Vector3(1f - initialX, GameMath.GetRandomFloat(0.5f, 0.6f, NO_SEED), 0f),
            stateOffset = initialX,
            yOffset = yOffset,
            visualVariation = by is Hero hero ? hero.GetEquippedSkinIndex() : 0,
        });
    }

    private (CurrencyType, double) DrawCurrency()
    {
        int index = GameMath.GetRandomInt(0, allowedCurrencyTypes.Count, GameMath.RandType.NoSeed);
        foreach (KeyValuePair<CurrencyType, double> allowed in allowedCurrencyTypes)
        {
            // Counts the drawn index down to the entry to take: with a draw of 1, the first entry
            // is passed and the second returned.
            if (index-- == 0)
                return (allowed.Key, allowed.Value);
        }
        throw new InvalidOperationException("A currency dragon needs at least one allowed currency.");
    }

    /// <summary>In a time challenge whose enemies carry no gold, dragons carry nothing either.</summary>
    private static bool IsWorthless(World world) =>
        world.activeChallenge is ChallengeTimeWave challenge
        && challenge.enemies.Count > 0
        && challenge.enemies[0].statCache.goldToDrop <= 0;

    /// <summary>
    /// Gold is measured by the wave's total, so it needs an active challenge; other currencies ask
    /// the world for their amount.
    /// </summary>
    private static double GetReward(World world, CurrencyType currency) => currency == CurrencyType.GOLD
        ? world.activeChallenge.GetTotalGoldOfWave()
        : world.GetCurrencyDragonReward(currency);
}
