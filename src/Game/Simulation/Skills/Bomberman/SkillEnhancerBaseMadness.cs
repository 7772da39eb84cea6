/*
 * Works out how many fireworks a level is worth and describes it; the count is handed out through
 * GetNumFireworks, not applied here.
 */
namespace Simulation;

public class SkillEnhancerBaseMadness : SkillEnhancerBase
{
    private const int INITIAL_NUM_FIRES = 2;
    private const int LEVEL_NUM_FIRES = 1;

    public SkillEnhancerBaseMadness()
    {
        nameKey = "SKILL_NAME_MADNESS";
        descKey = "SKILL_DESC_MADNESS";
        requiredHeroLevel = 9;
        maxLevel = 5;
    }

    /// <summary>
    /// 2 at level 0, 2 + 1 * 5 = 7 at level 5.
    /// </summary>
    public int GetNumFireworks(int level) => INITIAL_NUM_FIRES + LEVEL_NUM_FIRES * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(GetNumFireworks(level).ToString(), withSteps, LEVEL_NUM_FIRES.ToString()), Amount(LM.Get("SKILL_NAME_FIREWORKS")));
}
