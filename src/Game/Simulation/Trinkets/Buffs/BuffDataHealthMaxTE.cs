namespace Simulation;

public class BuffDataHealthMaxTE : BuffData
{
    public double healthMaxFactorAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.healthMaxFactorTE += healthMaxFactorAdd;
}
