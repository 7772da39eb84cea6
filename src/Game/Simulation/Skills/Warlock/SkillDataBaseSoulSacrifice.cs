namespace Simulation;

public class SkillDataBaseSoulSacrifice : SkillPassiveDataBase
{
    private const float REVIVE_TIME_REDUCTION_BASE = 5f;
    private const float REVIVE_TIME_REDUCTION_PER_LEVEL = 1f;

    public SkillDataBaseSoulSacrifice()
    {
        nameKey = "SKILL_NAME_SOULSACRIFACE";
        descKey = "SKILL_DESC_SOULSACRIFACE";
        requiredHeroLevel = 3;
        maxLevel = 9;
    }

    public float GetReduction(int level) => REVIVE_TIME_REDUCTION_PER_LEVEL * level + REVIVE_TIME_REDUCTION_BASE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataReduceReviveOnDeath
        {
            id = BuffIds.ReviveDurOnDeath,
            isPermenant = true,
            reduction = GetReduction(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Seconds(GetReduction(level)), withSteps, Seconds(REVIVE_TIME_REDUCTION_PER_LEVEL)));
}
