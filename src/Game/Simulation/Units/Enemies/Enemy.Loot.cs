/*
 * Turns a killed enemy into drops in the world. TakeDamage calls DropLoot at the killing hit, and
 * the drops start from where the enemy stands at that moment. Gold flies as a shower of coins that
 * share one total, while mythstones, candies and powerups go through Scatter.
 */
namespace Simulation;

/// <summary>What an enemy is worth and scatters at the hit that kills it.</summary>
public partial class Enemy
{
    private const int MAX_MYTHSTONE_DROPS = 5;

    /// <summary>What the enemy is worth now. Every call rolls the ten-fold chance anew.</summary>
    public double GetTotalLootToDrop()
    {
        UniversalTotalBonus bonus = world.universalBonus;
        BuffTotalWorldEffect worldTotals = world.buffTotalEffect;
        // Dividing by 0.01 turns the share into percentage points: with half the health taken and
        // a bonus of 0.002 per point, the factor is 1 + 50 * 0.002 = 1.1.
        double bounty = 1 + percentageDamageTakenFromHeroes / 0.01 * bonus.bountyIncreasePerDamageTakenFromHero;
        double gold = bounty * statCache.goldToDrop * worldTotals.goldFactor * worldTotals.goldFactorTE * worldTotals.goldBoostFactor
            * world.activeChallenge.totalGainedUpgrades.goldFactor;
        if (GameMath.Roll(world.GetGoldMultTenChance()))
            gold *= 10;
        if (IsChest())
        {
            // Both factors count from 1, so their gains add up: 1.5 and 1.2 give 1.7, not 1.8.
            gold *= bonus.goldChestFactor + worldTotals.goldChestFactor - 1;
            if (isChestRaid)
                gold *= bonus.goldChestRaidFactor;
        }

        return gold;
    }

    public void DropLoot()
    {
        DropLootGold();
        DropLootMythstone();
        if (world.canDropCandies)
            DropLootCandy();

        UniversalTotalBonus bonus = world.universalBonus;
        if (GameMath.Roll(bonus.powerupNonCritDamageDropChance))
            Scatter(new DropPowerupNonCritDamage(), 1f);
        if (GameMath.Roll(bonus.powerupCooldownDropChance))
            Scatter(new DropPowerupCooldown(), 1f);
        if (GameMath.Roll(bonus.powerupReviveDropChance))
            Scatter(new DropPowerupRevive(), 1f);
    }

    private void DropLootGold()
    {
        // Asked once for the whole shower, because another call could roll the ten-fold chance
        // differently.
        double total = GetTotalLootToDrop();
        int count = GameMath.GetRandomInt(data.dataBase.numDropMin, data.dataBase.numDropMax, GameMath.RandType.NoSeed);
        if (world.buffTotalEffect.noGoldDrop)
            return;

        float height = GetHeight();
        Vector3 start = pos + new Vector3(Uniform(-height / 4f, height / 4f), height / 2f + Uniform(-height / 4f, height / 4f), 0);
        for (int i = 0; i < count; i++)
        {
            var velocity = new Vector3(Uniform(-0.4f, 0.4f) - start.X * 0.25f, Uniform(1.2f, 2.2f), 0);
            var coin = new DropCurrency(CurrencyType.GOLD, 0);
            if (world.gameMode == GameMode.CRUSADE)
                coin.invPos = RenderManager.POS_GOLD_INV_TIMECHALLENGE;
            coin.InitVel(data.dataBase.durLoot / count * i, start, pos.Y, velocity);
            // Each coin varies on its own, so the sum only averages the total: 100 gold in 4 coins
            // gives 17.5 to 32.5 per coin.
            coin.amount = total * Uniform(0.7f, 1.3f) / count;
            if (coin.amount > 0)
                world.drops.Add(coin);
        }
    }

    private void DropLootMythstone()
    {
        // The cap is tested before the cast, so a huge amount cannot overflow the int. 12
        // mythstones become 5 drops of 2.4 each; with none, the loop does not run and nothing is
        // divided by zero.
        int count = mythstone > MAX_MYTHSTONE_DROPS ? MAX_MYTHSTONE_DROPS : (int)mythstone;
        for (int i = 0; i < count; i++)
            Scatter(new DropCurrency(CurrencyType.MYTHSTONES, mythstone / count), 1f);
    }

    private void DropLootCandy()
    {
        if (!IsChest())
            return;
        int count = isChestRaid
            ? GameMath.GetRandomInt(1, 3, GameMath.RandType.NoSeed)
            : GameMath.GetRandomInt(2, 4, GameMath.RandType.NoSeed);
        for (int i = 0; i < count; i++)
            Scatter(new DropCurrency(CurrencyType.CANDY, 1), 0.1f);
    }

    private void Scatter(Drop drop, float delay)
    {
        // Subtracting pos.X sends the drop towards the middle: from X 0.8 the sideways speed lies
        // between -1.6 and 0.
        drop.InitVel(0f, pos, pos.Y, new Vector3(Uniform(-0.8f, 0.8f) - pos.X, Uniform(1.2f, 1.8f), 0));
        drop.durNonExistence = delay;
        world.drops.Add(drop);
    }

    private static float Uniform(float min, float max) => GameMath.GetRandomFloat(min, max, GameMath.RandType.NoSeed);
}
