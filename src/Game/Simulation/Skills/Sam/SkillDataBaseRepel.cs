namespace Simulation;

public class SkillDataBaseRepel : SkillPassiveDataBase
{
    private const double INIT_DAMAGE = 2;
    private const double LEVEL_DAMAGE = 1;

    public SkillDataBaseRepel()
    {
        nameKey = "SKILL_NAME_REPEL";
        descKey = "SKILL_DESC_REPEL";
        requiredHeroLevel = 5;
        maxLevel = 5;
    }

    public double GetDamage(int level) => INIT_DAMAGE + LEVEL_DAMAGE * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataRepel
        {
            id = BuffIds.Repel,
            isPermenant = true,
            damageAdd = GetDamage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE)));
}
