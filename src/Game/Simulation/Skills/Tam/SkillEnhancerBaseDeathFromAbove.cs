/*
 * Defines an enhancer that installs no buff here: it only works out a damage figure by level and
 * describes it beside the crow attack's name.
 */
namespace Simulation;

public class SkillEnhancerBaseDeathFromAbove : SkillEnhancerBase
{
    private const double DAMAGE_BASE = 3;
    private const double DAMAGE_LEVEL = 1.5;

    public SkillEnhancerBaseDeathFromAbove()
    {
        nameKey = "SKILL_NAME_DEATH_FROM_ABOVE";
        descKey = "SKILL_DESC_DEATH_FROM_ABOVE";
        requiredHeroLevel = 9;
        maxLevel = 9;
    }

    /// <summary>
    /// Runs from 3 at level 0 to 16.5 at level 9.
    /// </summary>
    public double GetDamage(int level) => DAMAGE_BASE + DAMAGE_LEVEL * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_CROW_ATTACK")), Amount(Percent(GetDamage(level)), withSteps, Percent(DAMAGE_LEVEL)));
}
