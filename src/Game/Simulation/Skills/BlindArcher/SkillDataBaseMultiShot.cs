namespace Simulation;

public class SkillDataBaseMultiShot : SkillPassiveDataBase
{
    private const float CHANCE_INIT = 0.1f;
    private const float CHANCE_LEVEL = 0.05f;

    public SkillDataBaseMultiShot()
    {
        nameKey = "SKILL_NAME_MULTI_SHOT";
        descKey = "SKILL_DESC_MULTI_SHOT";
        requiredHeroLevel = 9;
        maxLevel = 5;
    }

    public float GetChance(int level) => CHANCE_INIT + CHANCE_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataMultiShot
        {
            id = BuffIds.MultiShot,
            isPermenant = true,
            chance = GetChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetChance(level)), withSteps, Percent(CHANCE_LEVEL)));
}
