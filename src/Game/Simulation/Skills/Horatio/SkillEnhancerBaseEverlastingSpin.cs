/*
 * Supplies a level-based count for an enhancer and describes it next to the name of the skill
 * behind the SKILL_NAME_DEADLY_TWIRL key.
 */
namespace Simulation;

public class SkillEnhancerBaseEverlastingSpin : SkillEnhancerBase
{
    private const int NUM_INITIAL = 2;
    private const int NUM_LEVEL = 1;

    public SkillEnhancerBaseEverlastingSpin()
    {
        nameKey = "SKILL_NAME_EVERLAST";
        descKey = "SKILL_DESC_EVERLAST";
        requiredHeroLevel = 9;
        maxLevel = 6;
    }

    /// <summary>
    /// Level 0 gives 2 and level 6 gives 2 + 1 * 6 = 8.
    /// </summary>
    public int GetCount(int level) => NUM_INITIAL + NUM_LEVEL * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_DEADLY_TWIRL")), Amount(GetCount(level).ToString(), withSteps, NUM_LEVEL.ToString()));
}
