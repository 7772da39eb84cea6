namespace Simulation;

public class BuffDataSkillReduceUpgradeCost : BuffData
{
    public double reductionMax;
    public double reductionOnSkill;
    public double reductionRatio;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.upgradeCostFactor *= 1 - reductionRatio;

    public override void OnCastSpellSelf(Buff buff, Skill skill) => reductionRatio = Math.Min(reductionRatio + reductionOnSkill, reductionMax);

    public override void OnUpgradedSelf(Buff buff) => reductionRatio = 0;
}
