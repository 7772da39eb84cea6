/*
 * Grants a permanent critical hit chance bonus that grows with the skill level; the buff and the
 * description share GetChance as their one source.
 */
namespace Simulation;

public class SkillDataBaseLuckyBoy : SkillPassiveDataBase
{
    private const float INITIAL_INCREASE = 0.03f;
    private const float LEVEL_INCREASE = 0.03f;

    public SkillDataBaseLuckyBoy()
    {
        nameKey = "SKILL_NAME_LUCKY_BOY";
        descKey = "SKILL_DESC_LUCKY_BOY";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    /// <summary>
    /// Base and step are equal, so the result is 0.03 times (level + 1): 0.03 at level 0 and 0.15
    /// at level 4.
    /// </summary>
    public float GetChance(int level) => LEVEL_INCREASE * level + INITIAL_INCREASE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataCritChance
        {
            id = BuffIds.CritChance1,
            isPermenant = true,
            critChanceAdd = GetChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetChance(level)), withSteps, Percent(LEVEL_INCREASE)));
}
