namespace Simulation;

public class SkillDataBaseTimidFriends : SkillPassiveDataBase
{
    private const float NO_TAP_DUR = 5f;
    private const float INITIAL_ACCELERATION = 0.01f;
    private const float LEVEL_ACCELERATION = 0.02f;

    public SkillDataBaseTimidFriends()
    {
        nameKey = "SKILL_NAME_TIMIDFRIENDS";
        descKey = "SKILL_DESC_TIMIDFRIENDS";
        requiredHeroLevel = 9;
        maxLevel = 12;
    }

    public float GetReduction(int level) => INITIAL_ACCELERATION + LEVEL_ACCELERATION * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataAccelerateCommonAffinities
        {
            id = BuffIds.SpeedupCommonAff,
            isPermenant = true,
            idleDur = NO_TAP_DUR,
            speedupPercentage = GetReduction(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Seconds(NO_TAP_DUR)),
        Amount(LM.Get("SKILL_NAME_COMMON_AFFINITIES")),
        Amount(Percent(GetReduction(level)), withSteps, Percent(LEVEL_ACCELERATION)));
}
