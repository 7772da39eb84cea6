namespace Simulation;

/// <summary>The skills of every hero but the owner cool down faster.</summary>
public class BuffDataBittersweet : BuffData
{
    public float skillCooldownFactor;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.heroSkillCoolFactor *= skillCooldownFactor;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.skillCoolFactor /= skillCooldownFactor;
}
