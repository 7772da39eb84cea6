/*
 * Hands out a burst of shields to random living heroes, on a trigger of 31 enemy attacks. The base
 * class spaces the calls and Emit gives one shield per call.
 */
namespace Simulation;

/// <summary>Shields for heroes picked by luck.</summary>
public sealed class CharmEffectBodyBlock() : CharmEffectData(
    CharmIds.BodyBlock, "CHARM_BODY_BLOCK", numPacksRequired: 1, CharmTrigger.ENEMY_ATTACKS, CharmNumber.Count(31, perStep: -1),
    CharmNumber.Count(5),
    CharmNumber.Percent(0.15f, perMilestone: 0.05f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffBodyBlock(numShields: Count(0), shieldAmount: Single(1));
}

public sealed class CharmBuffBodyBlock(int numShields, float shieldAmount) : CharmBuffBurst(numShields, SHIELD_THROW_TIME_DELAY)
{
    private const float SHIELD_THROW_TIME_DELAY = 0.25f;

    protected override void Emit()
    {
        // The pattern matches only a hero that is not null. Draws are independent, so the same
        // hero can be shielded more than once.
        if (world.GetRandomAliveHero() is { } hero)
            Shield(hero, shieldAmount);
    }
}
