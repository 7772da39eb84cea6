namespace Simulation;

public class BuffDataGoldChest : BuffData
{
    public double goldFactorAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.goldChestFactor += goldFactorAdd;
}
