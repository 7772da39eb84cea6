namespace Simulation;

public class BuffDataGoldTE : BuffData
{
    public double goldAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.goldFactorTE += goldAdd;
}
