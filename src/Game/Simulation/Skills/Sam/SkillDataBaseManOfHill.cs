namespace Simulation;

public class SkillDataBaseManOfHill : SkillPassiveDataBase
{
    private const double INIT_GOLD = 0.4;
    private const double LEVEL_GOLD = 0.2;

    public SkillDataBaseManOfHill()
    {
        nameKey = "SKILL_NAME_HILL_MAN";
        descKey = "SKILL_DESC_HILL_MAN";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    public double GetGoldFactorAdd(int level) => INIT_GOLD + LEVEL_GOLD * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataManOfHill
        {
            id = BuffIds.ManOfHill,
            isPermenant = true,
            effect = new BuffDataDropGold
            {
                id = BuffIds.DropGold0,
                dur = 0.1f,
                dropGoldFactorAdd = GetGoldFactorAdd(level),
            },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetGoldFactorAdd(level)), withSteps, Percent(LEVEL_GOLD)));
}
