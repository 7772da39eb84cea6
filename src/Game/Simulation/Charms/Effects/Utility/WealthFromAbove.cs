/*
 * Scatters coins over the ground, on a trigger of 8 shielded heroes. The coins are created in one
 * loop and not as a burst; a growing delay makes them fall in turn.
 */
namespace Simulation;

/// <summary>It rains coins.</summary>
public sealed class CharmEffectWealthFromAbove() : CharmEffectData(
    CharmIds.WealthFromAbove, "CHARM_WEALTH_FROM_ABOVE", numPacksRequired: 1, CharmTrigger.SHIELD_HEROES, CharmNumber.Count(8),
    CharmNumber.Count(9, perMilestone: 2),
    CharmNumber.Percent(0.19, perStep: 0.01))
{
    protected override CharmBuff CreateBuff() => new CharmBuffWealthFromAbove(totalNumCoins: Count(0), goldAmount: Number(1));
}

public sealed class CharmBuffWealthFromAbove(int totalNumCoins, double goldAmount) : CharmBuff
{
    private const float COIN_TIME_DELAY = 0.06f;

    protected override bool TryActivating()
    {
        for (int i = 0; i < totalNumCoins; i++)
        {
            float x = GetRandom(-0.6f, 0.6f);
            float ground = GetRandom(-0.25f, 0.15f);
            // Each coin is worth the full share, so the total grows with the count: 9 coins at
            // 0.19 give 1.71 times the wave's gold.
            DropCurrency coin = world.CreateDrop(CurrencyType.GOLD, goldAmount * world.activeChallenge.GetTotalGoldOfWave());
            // The first coin has no delay and the ninth waits 0.48 seconds. Each starts 1.5 above
            // its own ground height.
            coin.InitVel(i * COIN_TIME_DELAY, new Vector3(x, ground + 1.5f, 0f), ground, Vector3.Zero);
            world.drops.Add(coin);
        }

        return true;
    }
}
