/*
 * Grants the permanent BuffDataRecycle, which raises the world's gold factor by a share that grows
 * with the skill level.
 */
namespace Simulation;

public class SkillDataBaseRecycle : SkillPassiveDataBase
{
    private const double INITIAL_GOLD_EARNING = 0.24;
    private const double LEVEL_GOLD_EARNING = 0.12;

    public SkillDataBaseRecycle()
    {
        nameKey = "SKILL_NAME_RECYCLE";
        descKey = "SKILL_DESC_RECYCLE";
        requiredHeroLevel = 5;
        maxLevel = 4;
    }

    /// <summary>
    /// Level 0 gives 0.24 and level 3 gives 0.12 * 3 + 0.24 = 0.60. The buff adds this to the gold
    /// factor instead of multiplying by it.
    /// </summary>
    public double GetGoldEarning(int level) => LEVEL_GOLD_EARNING * level + INITIAL_GOLD_EARNING;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataRecycle
        {
            id = BuffIds.Recycle,
            isPermenant = true,
            goldFactor = GetGoldEarning(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetGoldEarning(level)), withSteps, Percent(LEVEL_GOLD_EARNING)));
}
