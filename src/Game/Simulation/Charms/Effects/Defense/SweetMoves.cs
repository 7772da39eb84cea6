/*
 * Gives living heroes a higher chance to dodge for some seconds, on a trigger of 3 passed waves.
 * Steps raise the chance and milestones the time.
 */
namespace Simulation;

/// <summary>All heroes dodge more.</summary>
public sealed class CharmEffectSweetMoves() : CharmEffectData(
    CharmIds.SweetMoves, "CHARM_SWEET_MOVES", numPacksRequired: 10, CharmTrigger.PASS_WAVES, CharmNumber.Count(3),
    CharmNumber.Percent(0.27f, perStep: 0.03f),
    CharmNumber.Seconds(5f, perMilestone: 1f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffSweetMoves(dodgeChanceIncrease: Single(0), dur: Single(1));
}

public sealed class CharmBuffSweetMoves(float dodgeChanceIncrease, float dur) : CharmBuff
{
    protected override bool TryActivating()
    {
        // The result of the helper is dropped, so the activation reports true in any case.
        AddToAliveHeroes(new BuffDataDodge { id = BuffIds.Dodge2, dur = dur, dodgeChanceAdd = dodgeChanceIncrease });
        return true;
    }
}
