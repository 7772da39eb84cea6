namespace Simulation;

public class SkillDataBaseConcussion : SkillPassiveDataBase
{
    private const float INITIAL_CHANCE = 0.02f;
    private const float LEVEL_CHANCE = 0.02f;
    private const float INIT_DURATION = 0.6f;
    private const float LEVEL_DURATION = 0.1f;

    public SkillDataBaseConcussion()
    {
        nameKey = "SKILL_NAME_CONCUSSION";
        descKey = "SKILL_DESC_CONCUSSION";
        requiredHeroLevel = 3;
        maxLevel = 10;
    }

    public float GetChance(int level) => level * LEVEL_CHANCE + INITIAL_CHANCE;

    public float GetDuration(int level) => level * LEVEL_DURATION + INIT_DURATION;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataConcussion
        {
            id = BuffIds.Concussion,
            isPermenant = true,
            isStackable = true,
            critChance = GetChance(level),
            effect = new BuffDataStun { id = BuffIds.Stun7, dur = GetDuration(level) },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetChance(level)), withSteps, Percent(LEVEL_CHANCE)),
        Amount(PreciseSeconds(GetDuration(level)), withSteps, PreciseSeconds(LEVEL_DURATION)));
}
