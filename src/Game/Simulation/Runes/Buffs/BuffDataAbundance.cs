namespace Simulation;

/// <summary>Warps time now and then.</summary>
public class BuffDataAbundance : BuffData
{
    public float cdDur;
    public float twDur;
    public float timer;

    public BuffDataAbundance(float cdDur, float twDur)
    {
        this.cdDur = cdDur;
        this.twDur = twDur;
        timer = cdDur;
        id = BuffIds.AddTimeWarp0;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        // Rebuilds between steps pass no time. The warp that this starts must not speed up the next one.
        if (dt > 0f)
            timer -= buff.world.dtUnwarp;
        if (timer > 0f)
            return;
        timer = cdDur;
        buff.world.StartTimeWarp(twDur, buff.world.universalBonus.timeWarpSpeedFactor * 2.5f);
    }
}
