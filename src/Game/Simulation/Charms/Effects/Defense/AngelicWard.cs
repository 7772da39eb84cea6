/*
 * Makes heroes who are not dead invulnerable for a few seconds, on a trigger of 5 revivals.
 * CreateBuff passes the duration on, and the buff applies it in one step.
 */
namespace Simulation;

/// <summary>No hero can be hurt for a while.</summary>
public sealed class CharmEffectAngelicWard() : CharmEffectData(
    CharmIds.AngelicWard, "CHARM_ANGELIC_WARD", numPacksRequired: NEVER, CharmTrigger.HERO_REVIVES, CharmNumber.Count(5, perMilestone: -1),
    CharmNumber.TenthsOfSeconds(5.6f, perStep: 0.4f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffAngelicWard(duration: Single(0));
}

public sealed class CharmBuffAngelicWard(float duration) : CharmBuff
{
    protected override bool TryActivating()
    {
        // The activation reports true whether or not a hero was there to receive this.
        AddToHeroesNotDead(new BuffDataInvulnerability(duration) { id = BuffIds.Invulnerability8, visuals = BuffData.VISUAL_BIT_OFFSET_IMMUNITY });
        return true;
    }
}
