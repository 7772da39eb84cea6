/*
 * Supplies invulnerability seconds to SkillDataBaseSelfDestruct, which sums GetDuration over its
 * enhancers and grants the buff at the moment of the blast.
 */
namespace Simulation;

public class SkillEnhancerBaseWhatDoesNotKillYou : SkillEnhancerBase
{
    private const float INIT_DUR = 4f;
    private const float LEVEL_DUR = 2f;

    public SkillEnhancerBaseWhatDoesNotKillYou()
    {
        nameKey = "SKILL_NAME_BUT_MAYBE";
        descKey = "SKILL_DESC_BUT_MAYBE";
        requiredHeroLevel = 6;
        maxLevel = 5;
    }

    /// <summary>
    /// 4 s at level 0, 4 + 2 * 5 = 14 s at level 5.
    /// </summary>
    public float GetDuration(int level) => INIT_DUR + LEVEL_DUR * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(PreciseSeconds(GetDuration(level)), withSteps, PreciseSeconds(LEVEL_DUR)), Amount(LM.Get("SKILL_NAME_KAMIKAZE")));
}
