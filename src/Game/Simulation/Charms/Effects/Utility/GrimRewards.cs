/*
 * Lowers the cost multiplier of the heroes, living or dead, on a trigger of 2 hero deaths.
 */
namespace Simulation;

/// <summary>Makes every hero's next upgrade cheaper.</summary>
public sealed class CharmEffectGrimRewards() : CharmEffectData(
    CharmIds.GrimRewards, "CHARM_GRIM_REWARDS", numPacksRequired: 70, CharmTrigger.HERO_DEATHS, CharmNumber.Count(2),
    CharmNumber.Percent(0.04f, perStep: 0.01f),
    CharmNumber.Percent(0.15f, perMilestone: 0.05f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffGrimRewards(costReductionMin: Single(0), costReductionMax: Single(1));
}

public sealed class CharmBuffGrimRewards(float costReductionMin, float costReductionMax) : CharmBuff
{
    protected override bool TryActivating()
    {
        // Each hero gets a draw of its own, at base a factor between 0.85 and 0.96. Factors
        // multiply, so repeated activations compound: two cuts of 0.1 leave 0.81, not 0.8.
        for (int i = 0; i < world.heroes.Count; i++)
            world.heroes[i].costMultiplier *= 1 - GameMath.GetRandomDouble(costReductionMin, costReductionMax, GameMath.RandType.NoSeed);
        return true;
    }
}
