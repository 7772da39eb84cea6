/*
 * Supplies the gold bonus that the Weeping Song skill turns into a world gold multiplier.
 */
namespace Simulation;

public class SkillEnhancerBaseNotSoFast : SkillEnhancerBase
{
    private const float GOLD_BASE = 0.25f;
    private const float GOLD_LEVEL = 0.15f;

    public SkillEnhancerBaseNotSoFast()
    {
        nameKey = "SKILL_NAME_NOT_SO_FAST";
        descKey = "SKILL_DESC_NOT_SO_FAST";
        requiredHeroLevel = 6;
        maxLevel = 6;
    }

    /// <summary>
    /// The bonus without the leading 1: 0.25 at level 0, 1.15 at level 6, which the skill stores as
    /// 2.15.
    /// </summary>
    public static float GetGold(int level) => GOLD_BASE + GOLD_LEVEL * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_WEEPING_SONG")), Amount(Percent(GetGold(level)), withSteps, Percent(GOLD_LEVEL)));
}
