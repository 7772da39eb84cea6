namespace Simulation;

public class BuffDataTracker : BuffData
{
    public float chestChanceAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.chestChanceAdd += chestChanceAdd;
}
