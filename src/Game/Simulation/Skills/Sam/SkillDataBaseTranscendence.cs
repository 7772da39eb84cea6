namespace Simulation;

public class SkillDataBaseTranscendence : SkillPassiveDataBase
{
    private const int NUM_HIT_REQ = 5;
    private const double INIT_HEAL_RATIO = 0.03;
    private const double LEVEL_HEAL_RATIO = 0.03;

    public SkillDataBaseTranscendence()
    {
        nameKey = "SKILL_NAME_TRANSCENDENCE";
        descKey = "SKILL_DESC_TRANSCENDENCE";
        requiredHeroLevel = 7;
        maxLevel = 9;
    }

    public double GetHealRatio(int level) => INIT_HEAL_RATIO + LEVEL_HEAL_RATIO * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataTranscendence
        {
            id = BuffIds.Transcendence,
            isPermenant = true,
            numHitReq = NUM_HIT_REQ,
            healRatio = GetHealRatio(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(NUM_HIT_REQ.ToString()),
        Amount(Percent(GetHealRatio(level)), withSteps, Percent(LEVEL_HEAL_RATIO)));
}
