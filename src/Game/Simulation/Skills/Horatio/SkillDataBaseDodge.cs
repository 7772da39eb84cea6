/*
 * Turns a skill level into a dodge chance and grants it as a permanent passive buff; SetLevel and
 * Describe both read GetDodgeChance, so effect and text agree.
 */
namespace Simulation;

public class SkillDataBaseDodge : SkillPassiveDataBase
{
    private const float INITIAL_DODGE = 0.06f;
    private const float UPGRADE_ADD = 0.03f;

    public SkillDataBaseDodge()
    {
        nameKey = "SKILL_NAME_DODGE";
        descKey = "SKILL_DESC_DODGE";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    /// <summary>
    /// Linear in level: level 0 gives the base 0.06, and level 4 gives 0.03 * 4 + 0.06 = 0.18.
    /// </summary>
    public float GetDodgeChance(int level) => UPGRADE_ADD * level + INITIAL_DODGE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataDodge
        {
            id = BuffIds.Dodge0,
            isPermenant = true,
            dodgeChanceAdd = GetDodgeChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(AmountClosedPlainly(Percent(GetDodgeChance(level)), withSteps, Percent(UPGRADE_ADD)));
}
