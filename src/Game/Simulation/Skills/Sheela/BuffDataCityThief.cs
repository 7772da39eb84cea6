namespace Simulation;

public class BuffDataCityThief : BuffData
{
    public double goldAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) => totEffect.goldFactor += goldAdd;
}
