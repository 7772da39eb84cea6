/*
 * Sets up a permanent passive whose shield ratio grows with level. SetLevel puts the ratio in the
 * buff and Describe prints the same figure, both from GetShield.
 */
namespace Simulation;

public class SkillDataBaseDividedWeFall : SkillPassiveDataBase
{
    private const float SHIELD_BASE = 0.3f;
    private const float SHIELD_LEVEL = 0.12f;

    public SkillDataBaseDividedWeFall()
    {
        nameKey = "SKILL_NAME_DIVIDED_WE_FALL";
        descKey = "SKILL_DESC_DIVIDED_WE_FALL";
        requiredHeroLevel = 10;
        maxLevel = 5;
    }

    /// <summary>
    /// Runs from 0.3 at level 0 to 0.3 + 0.12 * 5 = 0.9 at level 5.
    /// </summary>
    public float GetShield(int level) => SHIELD_BASE + SHIELD_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataDividedWeFall
        {
            id = BuffIds.DividedWeFall,
            isPermenant = true,
            shieldDur = 1000f,
            shieldRatio = GetShield(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetShield(level)), withSteps, Percent(SHIELD_LEVEL)));
}
