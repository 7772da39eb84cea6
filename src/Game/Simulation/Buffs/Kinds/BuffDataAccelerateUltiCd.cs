namespace Simulation;

public class BuffDataAccelerateUltiCd : BuffData
{
    public float skillCooldownFactor;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.heroUltiCoolFactor *= 1 + skillCooldownFactor;
}
