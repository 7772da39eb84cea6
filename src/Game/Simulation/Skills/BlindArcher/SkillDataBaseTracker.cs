namespace Simulation;

public class SkillDataBaseTracker : SkillPassiveDataBase
{
    private const float CHANCE_INIT = 0.05f;
    private const float CHANCE_LEVEL = 0.04f;

    public SkillDataBaseTracker()
    {
        nameKey = "SKILL_NAME_TRACKER";
        descKey = "SKILL_DESC_TRACKER";
        requiredHeroLevel = 7;
        maxLevel = 6;
    }

    public float GetChance(int level) => CHANCE_INIT + CHANCE_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataTracker
        {
            id = BuffIds.Tracker,
            isPermenant = true,
            chestChanceAdd = GetChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetChance(level)), withSteps, Percent(CHANCE_LEVEL)));
}
