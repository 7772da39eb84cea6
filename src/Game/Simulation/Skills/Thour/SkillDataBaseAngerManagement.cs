/*
 * Defines a passive skill whose permanent buff lengthens Anger by a set time per kill, up to a
 * maximum total.
 */
namespace Simulation;

public class SkillDataBaseAngerManagement : SkillPassiveDataBase
{
    private const float INITIAL_DUR_INC = 1f;
    private const float LEVEL_DUR_INC = 0.5f;
    private const float INITIAL_DUR_MAX = 15f;
    private const float LEVEL_DUR_MAX = 7.5f;

    public SkillDataBaseAngerManagement()
    {
        nameKey = "SKILL_NAME_ANGER_MANAGEMENT";
        descKey = "SKILL_DESC_ANGER_MANAGEMENT";
        requiredHeroLevel = 9;
        maxLevel = 2;
    }

    public float GetDur(int level) => LEVEL_DUR_INC * level + INITIAL_DUR_INC;

    /// <summary>
    /// The limit on the added time, not on the whole rage: 15 s at level 0 and 30 s at level 2.
    /// Limit and gain grow in proportion, so 15 kills fill it at each of the three levels (15 / 1,
    /// 22.5 / 1.5, 30 / 2).
    /// </summary>
    public float GetMax(int level) => LEVEL_DUR_MAX * level + INITIAL_DUR_MAX;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataAngerManagement
        {
            id = BuffIds.AngerManagement,
            isPermenant = true,
            durInc = GetDur(level),
            durMax = GetMax(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(LM.Get("SKILL_NAME_ANGER")),
        Amount(PreciseSeconds(GetDur(level)), withSteps, PreciseSeconds(LEVEL_DUR_INC)),
        Amount(PreciseSeconds(GetMax(level)), withSteps, PreciseSeconds(LEVEL_DUR_MAX)));
}
