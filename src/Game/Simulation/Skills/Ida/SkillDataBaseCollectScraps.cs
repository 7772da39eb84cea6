/*
 * Grants the permanent BuffDataCollectScraps, which lowers the upgrade cost with each kill up to a
 * cap and starts over after an upgrade; the level raises both the step and the cap.
 */
namespace Simulation;

public class SkillDataBaseCollectScraps : SkillPassiveDataBase
{
    private const float INITIAL_DEC = 0.03f;
    private const float LEVEL_DEC = 0.01f;
    private const float INITIAL_CAP = 0.45f;
    private const float LEVEL_CAP = 0.05f;

    public SkillDataBaseCollectScraps()
    {
        nameKey = "SKILL_NAME_COLLECT_SCRAPS";
        descKey = "SKILL_DESC_COLLECT_SCRAPS";
        requiredHeroLevel = 11;
        maxLevel = 7;
    }

    /// <summary>
    /// Computed in float and then widened to double, so the value carries a small rounding error
    /// into the buff's sums.
    /// </summary>
    public double GetCostDec(int level) => LEVEL_DEC * level + INITIAL_DEC;

    /// <summary>
    /// Level 0 caps at 0.45, reached after 15 kills of 0.03; level 3 caps at 0.60, reached after 10
    /// kills of 0.06.
    /// </summary>
    public double GetCostCap(int level) => LEVEL_CAP * level + INITIAL_CAP;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataCollectScraps
        {
            id = BuffIds.CollectScraps,
            isPermenant = true,
            costDecPerKill = GetCostDec(level),
            costDecMax = GetCostCap(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetCostDec(level)), withSteps, Percent(LEVEL_DEC)),
        Amount(Percent(GetCostCap(level)), withSteps, Percent(LEVEL_CAP)));
}
