/*
 * Supplies the extra waves that SkillDataBaseShockWave.SetLevel adds to its own count, and
 * describes them under that skill's name.
 */
namespace Simulation;

public class SkillEnhancerBaseEarthquake : SkillEnhancerBase
{
    private const int INITIAL_NUM = 1;
    private const int LEVEL_NUM = 1;

    public SkillEnhancerBaseEarthquake()
    {
        nameKey = "SKILL_NAME_EARTHQUAKE";
        descKey = "SKILL_DESC_EARTHQUAKE";
        requiredHeroLevel = 11;
        maxLevel = 9;
    }

    /// <summary>
    /// Even level 0 adds a wave; level 9 gives 1 + 1 * 9 = 10.
    /// </summary>
    public int GetAttackTimes(int level) => INITIAL_NUM + LEVEL_NUM * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_SHOCK_WAVE")), Amount(GetAttackTimes(level).ToString(), withSteps, LEVEL_NUM.ToString()));
}
