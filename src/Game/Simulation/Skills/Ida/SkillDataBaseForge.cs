/*
 * Grants a permanent passive buff that holds a timed damage buff, which BuffDataForge gives to the
 * hero at each new stage. The level raises both the strength and the length of the inner buff,
 * through GetDamageAdd and GetDuration.
 */
namespace Simulation;

public class SkillDataBaseForge : SkillPassiveDataBase
{
    private const double INITIAL_DAMAGE_BONUS = 0.3;
    private const double LEVEL_DAMAGE_BONUS = 0.15;
    private const float INIT_DURATION = 15f;
    private const float LEVEL_DURATION = 2f;

    public SkillDataBaseForge()
    {
        nameKey = "SKILL_NAME_FORGE";
        descKey = "SKILL_DESC_FORGE";
        requiredHeroLevel = 9;
        maxLevel = 11;
    }

    /// <summary>
    /// In seconds: level 4 gives 2 * 4 + 15 = 23.
    /// </summary>
    public float GetDuration(int level) => LEVEL_DURATION * level + INIT_DURATION;

    /// <summary>
    /// Level 4 gives 0.15 * 4 + 0.3 = 0.9.
    /// </summary>
    public double GetDamageAdd(int level) => LEVEL_DAMAGE_BONUS * level + INITIAL_DAMAGE_BONUS;

    /// <summary>
    /// Only the outer buff is permanent; dur belongs to the inner one, whose time is meant to run
    /// out.
    /// </summary>
    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataForge
        {
            id = BuffIds.Forge,
            isPermenant = true,
            effect = new BuffDataDamage
            {
                id = BuffIds.Damage7,
                isStackable = true,
                dur = GetDuration(level),
                visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_ADD,
                damageAdd = GetDamageAdd(level),
            },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageAdd(level)), withSteps, Percent(LEVEL_DAMAGE_BONUS)),
        Amount(Seconds(GetDuration(level)), withSteps, Seconds(LEVEL_DURATION)));
}
