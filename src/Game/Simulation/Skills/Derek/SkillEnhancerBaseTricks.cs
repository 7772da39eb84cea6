/*
 * Turns Tricks levels into a damage multiplier that active skills apply inside their SetLevel, so
 * a new level reaches their events once they are set again.
 */
namespace Simulation;

public class SkillEnhancerBaseTricks : SkillEnhancerBase
{
    private const double INITIAL_BONUS = 0.12;
    private const double LEVEL_BONUS = 0.06;

    public SkillEnhancerBaseTricks()
    {
        nameKey = "SKILL_NAME_TRICKS";
        descKey = "SKILL_DESC_TRICKS";
        requiredHeroLevel = 3;
        maxLevel = 9;
    }

    /// <summary>
    /// 0.12 at level 0, 0.12 + 0.06 * 9 = 0.66 at level 9, for a factor of 1.66.
    /// </summary>
    public static double GetBonus(int level) => INITIAL_BONUS + LEVEL_BONUS * level;

    /// <summary>What the three active skills multiply their damage by.</summary>
    public static double GetFactor(List<SkillEnhancer> enhancers) =>
        SkillActiveDataBase.Sum<SkillEnhancerBaseTricks>(enhancers, (_, level) => GetBonus(level)) + 1;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetBonus(level)), withSteps, Percent(LEVEL_BONUS)));
}
