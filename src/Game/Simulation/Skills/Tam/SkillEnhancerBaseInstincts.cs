/*
 * Defines a passive skill that installs a permanent buff carrying a cooldown reduction, described
 * beside the names of the crow attack and the roar.
 */
namespace Simulation;

/// <summary>A passive skill, despite its name.</summary>
public class SkillEnhancerBaseInstincts : SkillPassiveDataBase
{
    private const float DUR_BASE = 8f;
    private const float DUR_LEVEL = 3f;

    public SkillEnhancerBaseInstincts()
    {
        nameKey = "SKILL_NAME_INSTINCTS";
        descKey = "SKILL_DESC_INSTINCTS";
        requiredHeroLevel = 6;
        maxLevel = 4;
    }

    /// <summary>
    /// Despite the name, the result is the number of seconds taken off a cooldown, not how long the
    /// buff lasts: 8 at level 0, rising by 3 a level to 20 at level 4.
    /// </summary>
    public float GetDuration(int level) => DUR_BASE + DUR_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataInstincts
        {
            id = BuffIds.Instincts,
            isPermenant = true,
            cooldownReductionAmount = GetDuration(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(LM.Get("SKILL_NAME_CROW_ATTACK")),
        Amount(LM.Get("SKILL_NAME_ROAR")),
        Amount(PreciseSeconds(GetDuration(level)), withSteps, PreciseSeconds(DUR_LEVEL)));
}
