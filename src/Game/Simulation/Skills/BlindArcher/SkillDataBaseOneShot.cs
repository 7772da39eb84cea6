namespace Simulation;

public class SkillDataBaseOneShot : SkillPassiveDataBase
{
    private const int NUM_INIT = 12;
    private const int NUM_LEVEL = 1;

    public SkillDataBaseOneShot()
    {
        nameKey = "SKILL_NAME_ONE_SHOT";
        descKey = "SKILL_DESC_ONE_SHOT";
        requiredHeroLevel = 9;
        maxLevel = 6;
    }

    public int GetNum(int level) => NUM_INIT - level * NUM_LEVEL;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataOneShot
        {
            id = BuffIds.OneShot,
            isPermenant = true,
            reqNumKill = GetNum(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(GetNum(level).ToString(), withSteps, NUM_LEVEL.ToString(), " (-"));
}
