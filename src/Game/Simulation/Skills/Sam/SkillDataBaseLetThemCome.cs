namespace Simulation;

public class SkillDataBaseLetThemCome : SkillPassiveDataBase
{
    private const float DURATION = 9f;
    private const double INIT_DAMAGE_ADD = 0.2;
    private const double LEVEL_DAMAGE_ADD = 0.1;

    public SkillDataBaseLetThemCome()
    {
        nameKey = "SKILL_NAME_LET_THEM_COME";
        descKey = "SKILL_DESC_LET_THEM_COME";
        requiredHeroLevel = 13;
        maxLevel = 6;
    }

    public double GetDamageAdd(int level) => INIT_DAMAGE_ADD + LEVEL_DAMAGE_ADD * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataLetThemCome
        {
            id = BuffIds.LetThemCome,
            isPermenant = true,
            visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_ADD,
            effectDur = DURATION,
            damageAddPerEnemy = GetDamageAdd(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageAdd(level)), withSteps, Percent(LEVEL_DAMAGE_ADD)),
        Amount(Seconds(DURATION)));
}
