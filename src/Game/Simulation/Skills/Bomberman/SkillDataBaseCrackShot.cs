namespace Simulation;

public class SkillDataBaseCrackShot : SkillPassiveDataBase
{
    private const double INIT_DAMAGE = 0.8;
    private const double LEVEL_DAMAGE = 0.4;

    public SkillDataBaseCrackShot()
    {
        nameKey = "SKILL_NAME_CRACK_SHOT";
        descKey = "SKILL_DESC_CRACK_SHOT";
        requiredHeroLevel = 9;
        maxLevel = 5;
    }

    public double GetDamage(int level) => level * LEVEL_DAMAGE + INIT_DAMAGE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataCrackShot
        {
            id = BuffIds.CrackShot,
            isPermenant = true,
            isStackable = true,
            damageFactor = GetDamage(level) + 1.0,
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE)));
}
