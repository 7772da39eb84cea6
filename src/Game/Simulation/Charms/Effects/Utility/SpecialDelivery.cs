/*
 * Drops one chest worth a share of the wave's gold, on a trigger of restored hero health. That
 * trigger is measured as a share and not as a count, and milestones lower it from 0.9 in steps of
 * 0.15.
 */
namespace Simulation;

/// <summary>A treasure chest that falls from the sky.</summary>
public sealed class CharmEffectSpecialDelivery() : CharmEffectData(
    CharmIds.SpecialDelivery, "CHARM_SPECIAL_DELIVERY", numPacksRequired: 0, CharmTrigger.HERO_HEALTH_RESTORED, CharmNumber.Percent(0.9f, perMilestone: -0.15f),
    CharmNumber.Percent(0.9, perStep: 0.1))
{
    protected override CharmBuff CreateBuff() => new CharmBuffSpecialDelivery(goldPercentageAmount: Number(0));
}

public sealed class CharmBuffSpecialDelivery(double goldPercentageAmount) : CharmBuff
{
    protected override bool TryActivating()
    {
        // The reward is fixed when the chest appears. It starts 2.25 above its ground, from 2.1 to
        // -0.15, and speed and acceleration are both negative so that it falls faster and faster.
        world.treasureDrops.Add(new TreasureDrop
        {
            world = world,
            scale = 0.82f,
            goldToReward = goldPercentageAmount * world.activeChallenge.GetTotalGoldOfWave(),
            pos = new Vector3(GetRandom(-0.22f, 0.22f), 2.1f, 0f),
            speed = -2f,
            acc = -0.8f,
            groundPosY = -0.15f,
            soundExplode = GetSoundEvent(new SoundVariedSimple(SoundArchieve.inst.chestDeaths, 1f) { variation = 0 }),
        });
        return true;
    }
}
