/*
 * Grants a permanent buff holding a cooldown decrease in seconds, which the description ties to
 * the skill defined in SkillDataBaseHeHasThePower.
 */
namespace Simulation;

public class SkillDataBaseParanoia : SkillPassiveDataBase
{
    private const float INITIAL_REDUCTION = 5f;
    private const float REDUCTION_PER_LEVEL = 2.5f;

    public SkillDataBaseParanoia()
    {
        nameKey = "SKILL_NAME_PARANOIA";
        descKey = "SKILL_DESC_PARANOIA";
        requiredHeroLevel = 8;
        maxLevel = 6;
    }

    /// <summary>
    /// Level 0 gives 5 seconds and level 2 gives 2.5 * 2 + 5 = 10.
    /// </summary>
    public float GetCooldownDecrease(int level) => REDUCTION_PER_LEVEL * level + INITIAL_REDUCTION;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataParanoia
        {
            id = BuffIds.Paranoia,
            isPermenant = true,
            coolDownDecrease = GetCooldownDecrease(level),
        };

    /// <summary>
    /// The other skill's name is looked up by the key that its own constructor uses, so renaming
    /// that key means changing it here too.
    /// </summary>
    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(LM.Get("SKILL_NAME_I_HAVE_THE_POWER")),
        AmountClosedPlainly(PreciseSeconds(GetCooldownDecrease(level)), withSteps, PreciseSeconds(REDUCTION_PER_LEVEL)));
}
