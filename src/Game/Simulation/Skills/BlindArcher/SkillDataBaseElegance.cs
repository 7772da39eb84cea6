namespace Simulation;

public class SkillDataBaseElegance : SkillPassiveDataBase
{
    private const float DURATION_INIT = 8f;
    private const float DURATION_LEVEL = 2f;
    private const float INCREASE_INIT = 1f;
    private const float INCREASE_LEVEL = 0.5f;

    public SkillDataBaseElegance()
    {
        nameKey = "SKILL_NAME_ELEGANCE";
        descKey = "SKILL_DESC_ELEGANCE";
        requiredHeroLevel = 5;
        maxLevel = 4;
    }

    public float GetDurationIncrease(int level) => INCREASE_INIT + INCREASE_LEVEL * level;

    public float GetDurationMax(int level) => DURATION_INIT + DURATION_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataElegance
        {
            id = BuffIds.Elegance,
            isPermenant = true,
            durAdd = GetDurationIncrease(level),
            durTotMax = GetDurationMax(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(LM.Get("SKILL_NAME_SWIFT_MOVES")),
        Amount(PreciseSeconds(GetDurationIncrease(level)), withSteps, PreciseSeconds(INCREASE_LEVEL)),
        Amount(PreciseSeconds(GetLongestIncrease(level)), withSteps, PreciseSeconds(GetLongestIncrease(level + 1) - GetLongestIncrease(level))));

    /// <summary>The dodge that reaches the limit still counts whole.</summary>
    private float GetLongestIncrease(int level)
    {
        float increase = GetDurationIncrease(level);
        return MathF.Ceiling(GetDurationMax(level) / increase) * increase;
    }
}
