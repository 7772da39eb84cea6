namespace Simulation;

public class BuffDataEvasion : BuffData
{
    public double healthRatioMax;
    public float dodgeChanceAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is UnitHealthy owner && owner.healthRatio <= healthRatioMax)
            totEffect.dodgeChanceAdd += dodgeChanceAdd;
    }
}
