namespace Simulation;

public class BuffDataRoar : BuffData
{
    public float heroDamageFactor;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageFactor *= heroDamageFactor;
}
