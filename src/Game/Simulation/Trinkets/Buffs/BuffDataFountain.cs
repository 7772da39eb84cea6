namespace Simulation;

public class BuffDataFountain(float increase) : BuffData
{
    public float increase = increase;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.heroHealFactor *= increase;
}
