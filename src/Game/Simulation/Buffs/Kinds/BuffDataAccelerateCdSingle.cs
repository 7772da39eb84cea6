namespace Simulation;

public class BuffDataAccelerateCdSingle : BuffData
{
    public float skillCooldownFactor;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.skillCoolFactor *= skillCooldownFactor;
}
