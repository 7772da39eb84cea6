/*
 * Grants a permanent friendship buff whose damage bonus grows with the skill level; the buff and
 * the description both take the figure from GetDamage.
 */
namespace Simulation;

public class SkillDataBaseFriendship : SkillPassiveDataBase
{
    private const float INITIAL_BONUS = 0.05f;
    private const float LEVEL_BONUS = 0.025f;

    public SkillDataBaseFriendship()
    {
        nameKey = "SKILL_NAME_FRIENDSHIP";
        descKey = "SKILL_DESC_FRIENDSHIP";
        requiredHeroLevel = 8;
        maxLevel = 4;
    }

    /// <summary>
    /// The result is a fraction, not a number of damage points: level 0 gives 0.05, and level 2
    /// gives 0.025 * 2 + 0.05 = 0.10.
    /// </summary>
    public float GetDamage(int level) => LEVEL_BONUS * level + INITIAL_BONUS;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataFriendship
        {
            id = BuffIds.Friendship,
            isPermenant = true,
            damageAdd = GetDamage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_BONUS)));
}
