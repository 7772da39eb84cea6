namespace Simulation;

public class BuffDataReviveDur : BuffData
{
    public float reviveDurFactorFactor;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.reviveDurFactor *= reviveDurFactorFactor;
}
