namespace Simulation;

public class SkillDataBaseWeakPoint : SkillPassiveDataBase
{
    private const double INITIAL_DAMAGE_FACTOR = 1;
    private const double LEVEL_DAMAGE_FACTOR = 0.5;

    public SkillDataBaseWeakPoint()
    {
        nameKey = "SKILL_NAME_WEAK_POINT";
        descKey = "SKILL_DESC_WEAK_POINT";
        requiredHeroLevel = 11;
        maxLevel = 6;
    }

    public double GetDamageFactor(int level) => level * LEVEL_DAMAGE_FACTOR + INITIAL_DAMAGE_FACTOR;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataWeakPoint
        {
            id = BuffIds.WeakPoint,
            isPermenant = true,
            isStackable = true,
            damageFactor = GetDamageFactor(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamageFactor(level)), withSteps, Percent(LEVEL_DAMAGE_FACTOR)));
}
