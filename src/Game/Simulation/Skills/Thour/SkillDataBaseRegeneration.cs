/*
 * Defines a passive skill that installs a permanent buff raising both health regeneration and
 * maximum health by level.
 */
namespace Simulation;

public class SkillDataBaseRegeneration : SkillPassiveDataBase
{
    private const double INITIAL_HEALTH_REGEN = 0.002;
    private const double LEVEL_HEALTH_REGEN = 0.002;
    private const double INITIAL_HEALTH = 0.15;
    private const double LEVEL_HEALTH = 0.15;

    public SkillDataBaseRegeneration()
    {
        nameKey = "SKILL_NAME_REGENERATION";
        descKey = "SKILL_DESC_REGENERATION";
        requiredHeroLevel = 10;
        maxLevel = 9;
    }

    /// <summary>
    /// Base and step are equal, so level 0 already gives one step: 0.002, up to ten steps, 0.02, at
    /// level 9.
    /// </summary>
    public double GetReg(int level) => LEVEL_HEALTH_REGEN * level + INITIAL_HEALTH_REGEN;

    /// <summary>
    /// Also starts at one step, from 0.15 to 1.5. BuffDataMaxHealthAndRegen adds it to the health
    /// factor, so no 1 is included.
    /// </summary>
    public double GetHealthBonus(int level) => LEVEL_HEALTH * level + INITIAL_HEALTH;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataMaxHealthAndRegen
        {
            id = BuffIds.MaxHealthAndRegen,
            isPermenant = true,
            healthRegenAdd = GetReg(level),
            healthBonus = GetHealthBonus(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetHealthBonus(level)), withSteps, Percent(LEVEL_HEALTH)),
        Amount(Percent(GetReg(level)), withSteps, Percent(LEVEL_HEALTH_REGEN)));
}
