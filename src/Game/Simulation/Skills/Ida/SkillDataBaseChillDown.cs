/*
 * Grants the permanent BuffDataChillDown, which cools the hero's weapon on kills, and sets its
 * strength from the skill level through GetCoolRatio.
 */
namespace Simulation;

public class SkillDataBaseChillDown : SkillPassiveDataBase
{
    private const float INITIAL_COOLING = 0.1f;
    private const float LEVEL_COOLING = 0.1f;

    public SkillDataBaseChillDown()
    {
        nameKey = "SKILL_NAME_CHILL_DOWN";
        descKey = "SKILL_DESC_CHILL_DOWN";
        requiredHeroLevel = 8;
        maxLevel = 5;
    }

    /// <summary>
    /// Base and step are equal, so the ratio is 0.1 times (level + 1): 0.1 at level 0 and 0.6 at
    /// level 5. Describe shows this same value as a percentage.
    /// </summary>
    public float GetCoolRatio(int level) => LEVEL_COOLING * level + INITIAL_COOLING;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataChillDown
        {
            id = BuffIds.ChillDown,
            isPermenant = true,
            coolRatio = GetCoolRatio(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetCoolRatio(level)), withSteps, Percent(LEVEL_COOLING)));
}
