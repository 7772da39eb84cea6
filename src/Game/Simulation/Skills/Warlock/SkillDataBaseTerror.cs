namespace Simulation;

public class SkillDataBaseTerror : SkillPassiveDataBase
{
    private const float INITIAL_FEAR_CHANCE = 0.05f;
    private const float FEAR_CHANCE_PER_LEVEL = 0.02f;
    private const float INITIAL_DUR = 3f;
    private const float DUR_PER_LEVEL = 0.5f;
    private const float INITIAL_MISS_CHANCE = 0.3f;
    private const float MISS_CHANCE_PER_LEVEL = 0.05f;

    public SkillDataBaseTerror()
    {
        nameKey = "SKILL_NAME_TERROR";
        descKey = "SKILL_DESC_TERROR";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    public float GetFearChance(int level) => FEAR_CHANCE_PER_LEVEL * level + INITIAL_FEAR_CHANCE;

    public float GetDur(int level) => DUR_PER_LEVEL * level + INITIAL_DUR;

    public float GetMissChance(int level) => MISS_CHANCE_PER_LEVEL * level + INITIAL_MISS_CHANCE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataTerror
        {
            id = BuffIds.Terror,
            isPermenant = true,
            terrorizeChance = GetFearChance(level),
            terrorizeDuration = GetDur(level),
            missChance = GetMissChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetFearChance(level)), withSteps, Percent(FEAR_CHANCE_PER_LEVEL)),
        Amount(PreciseSeconds(GetDur(level)), withSteps, PreciseSeconds(DUR_PER_LEVEL)),
        Amount(Percent(GetMissChance(level)), withSteps, Percent(MISS_CHANCE_PER_LEVEL)));
}
