namespace Simulation;

public class BuffDataHealthMaxAllTE : BuffData
{
    public double healthMaxFactorAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.heroHealthMaxFactorTE += healthMaxFactorAdd;
}
