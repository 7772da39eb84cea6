/*
 * Supplies the attack speed slow that the Weeping Song skill adds to its opponents when this
 * enhancer is present.
 */
namespace Simulation;

public class SkillEnhancerBaseDepression : SkillEnhancerBase
{
    private const float SPEED_BASE = 0.12f;
    private const float SPEED_LEVEL = 0.06f;

    public SkillEnhancerBaseDepression()
    {
        nameKey = "SKILL_NAME_DEPRESSION";
        descKey = "SKILL_DESC_DEPRESSION";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    /// <summary>
    /// Positive, from 0.12 at level 0 to 0.48 at level 6; the skill negates it.
    /// </summary>
    public static float GetSlow(int level) => SPEED_BASE + SPEED_LEVEL * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_WEEPING_SONG")), Amount(Percent(GetSlow(level)), withSteps, Percent(SPEED_LEVEL)));
}
