/*
 * Speeds up revival for the whole team for 8 seconds, on a trigger of 5 hero deaths.
 */
namespace Simulation;

/// <summary>Fallen heroes get up again faster.</summary>
public sealed class CharmEffectCallFromGrave : CharmEffectData
{
    /// <summary>
    /// Written out in full because the drop weight is set on baseData, which has to wait until the
    /// base constructor has run.
    /// </summary>
    public CharmEffectCallFromGrave()
        : base(
            CharmIds.CallFromGrave, "CHARM_CALL_FROM_GRAVE", numPacksRequired: 25, CharmTrigger.HERO_DEATHS, CharmNumber.Count(5, perMilestone: -1),
            CharmNumber.Percent(3.6f, perStep: 0.4f),
            CharmNumber.Seconds(8f)) =>
        baseData.dropWeight = CharmDropWeightTable.UNCOMMON;

    protected override CharmBuff CreateBuff() => new CharmBuffCallFromGrave(reduction: Single(0), dur: Single(1));
}

public sealed class CharmBuffCallFromGrave(float reduction, float dur) : CharmBuff
{
    protected override bool TryActivating()
    {
        var buff = new BuffDataReviveSpeed
        {
            id = BuffIds.ReviveSpeed2,
            isStackable = true,
            dur = dur,
            visuals = BuffData.VISUAL_BIT_OFFSET_REDUCE_REVIVE,
            reviveSpeedFactorAdd = reduction,
        };
        // No check for life here, since the dead are the ones who gain from revive speed. The same
        // buff object is passed for every hero, so a value meant for one hero must not be written
        // into it.
        for (int i = 0; i < world.heroes.Count; i++)
            world.heroes[i].AddBuff(buff, 0, false);
        return true;
    }
}
