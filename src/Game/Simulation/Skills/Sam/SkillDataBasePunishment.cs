namespace Simulation;

public class SkillDataBasePunishment : SkillPassiveDataBase
{
    private const int INIT_NUM_HIT_REQ = 15;
    private const int LEVEL_NUM_HIT_REQ = 1;
    private const double INIT_DAMAGE = 1;
    private const double LEVEL_DAMAGE = 0.2;

    public SkillDataBasePunishment()
    {
        nameKey = "SKILL_NAME_PUNISHMENT";
        descKey = "SKILL_DESC_PUNISHMENT";
        requiredHeroLevel = 5;
        maxLevel = 5;
    }

    public int GetNumHitReq(int level) => INIT_NUM_HIT_REQ - LEVEL_NUM_HIT_REQ * level;

    public double GetDamage(int level) => INIT_DAMAGE + LEVEL_DAMAGE * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataPunishment
        {
            id = BuffIds.Punishment,
            isPermenant = true,
            numHitReq = GetNumHitReq(level),
            damageFactor = GetDamage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(GetNumHitReq(level).ToString(), withSteps, LEVEL_NUM_HIT_REQ.ToString(), " (-"),
        Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE)));
}
