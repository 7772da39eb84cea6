/*
 * Supplies the crit factor bonus that the Battlecry skill hands to all allies when this enhancer
 * is present.
 */
namespace Simulation;

public class SkillEnhancerBaseHeroism : SkillEnhancerBase
{
    private const double CRIT_DAMAGE_BASE = 0.5;
    private const double CRIT_DAMAGE_LEVEL = 0.1;

    public SkillEnhancerBaseHeroism()
    {
        nameKey = "SKILL_NAME_HEROISM";
        descKey = "SKILL_DESC_HEROISM";
        requiredHeroLevel = 6;
        maxLevel = 4;
    }

    /// <summary>
    /// From 0.5 at level 0 to 0.5 + 0.1 * 4 = 0.9 at level 4.
    /// </summary>
    public static double GetBonus(int level) => CRIT_DAMAGE_BASE + CRIT_DAMAGE_LEVEL * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_BATTLECRY")), Amount(Percent(GetBonus(level)), withSteps, Percent(CRIT_DAMAGE_LEVEL)));
}
