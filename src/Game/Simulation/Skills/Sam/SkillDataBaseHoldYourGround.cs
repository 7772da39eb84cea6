namespace Simulation;

public class SkillDataBaseHoldYourGround : SkillPassiveDataBase
{
    private const double HEALTH_RATIO = 0.3;
    private const float INIT_TAUNT = 0.5f;
    private const float LEVEL_TAUNT = 0.5f;

    public SkillDataBaseHoldYourGround()
    {
        nameKey = "SKILL_NAME_ARROGANT";
        descKey = "SKILL_DESC_ARROGANT";
        requiredHeroLevel = 9;
        maxLevel = 7;
    }

    public float GetTaunt(int level) => INIT_TAUNT + LEVEL_TAUNT * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataTauntWhenHealthy
        {
            id = BuffIds.TauntWhenHealthy,
            isPermenant = true,
            minHealthRatio = HEALTH_RATIO,
            tauntAdd = GetTaunt(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetTaunt(level)), withSteps, Percent(LEVEL_TAUNT)),
        Amount(Percent(HEALTH_RATIO)));
}
