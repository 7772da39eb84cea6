namespace Simulation;

public class SkillDataBaseCallOfWild : SkillPassiveDataBase
{
    private const float DUR_BASE = 0.1f;
    private const float DUR_LEVEL = 0.1f;

    public SkillDataBaseCallOfWild()
    {
        nameKey = "SKILL_NAME_CALL_OF_WILD";
        descKey = "SKILL_DESC_CALL_OF_WILD";
        requiredHeroLevel = 11;
        maxLevel = 9;
    }

    public float GetDuration(int level) => DUR_BASE + DUR_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataCallOfWild
        {
            id = BuffIds.CallOfWild,
            isPermenant = true,
            durDecrease = GetDuration(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(LM.Get("SKILL_NAME_CROW_ATTACK")),
        Amount(PreciseSeconds(GetDuration(level)), withSteps, PreciseSeconds(DUR_LEVEL)));
}
