/*
 * Grants a permanent attack speed bonus that grows with the skill level, with GetBonus feeding
 * both the buff and the description.
 */
namespace Simulation;

public class SkillDataBaseSonOfWind : SkillPassiveDataBase
{
    private const float INITIAL_BONUS = 0.2f;
    private const float LEVEL_BONUS = 0.1f;

    public SkillDataBaseSonOfWind()
    {
        nameKey = "SKILL_NAME_SON_OF_THE_WIND";
        descKey = "SKILL_DESC_SON_OF_THE_WIND";
        requiredHeroLevel = 5;
        maxLevel = 7;
    }

    /// <summary>
    /// Level 0 gives 0.2 and level 3 gives 0.1 * 3 + 0.2 = 0.5, which SetLevel hands over as an
    /// addition to attack speed, not a multiplier.
    /// </summary>
    public float GetBonus(int level) => LEVEL_BONUS * level + INITIAL_BONUS;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataAttackSpeed
        {
            id = BuffIds.AttackSpeed6,
            isPermenant = true,
            attackSpeedAdd = GetBonus(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetBonus(level)), withSteps, Percent(LEVEL_BONUS)));
}
