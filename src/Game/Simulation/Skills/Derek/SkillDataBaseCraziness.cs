/*
 * Makes spell casts raise crit chance for 15 seconds. SetLevel nests two buffs: a permanent
 * BuffDataCraziness that reacts to casts, and the timed, stackable BuffDataCritChance that it
 * hands out. The level changes the crit chance but not the duration.
 */
namespace Simulation;

public class SkillDataBaseCraziness : SkillPassiveDataBase
{
    private const float INITIAL_CHANCE = 0.06f;
    private const float LEVEL_CHANCE = 0.03f;
    private const float DURATION = 15f;

    public SkillDataBaseCraziness()
    {
        nameKey = "SKILL_NAME_CRAZINESS";
        descKey = "SKILL_DESC_CRAZINESS";
        requiredHeroLevel = 8;
        maxLevel = 6;
    }

    /// <summary>
    /// 0.06 at level 0, 6 * 0.03 + 0.06 = 0.24 at level 6.
    /// </summary>
    public float GetChance(int level) => level * LEVEL_CHANCE + INITIAL_CHANCE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataCraziness
        {
            id = BuffIds.Craziness,
            isPermenant = true,
            visuals = BuffData.VISUAL_BIT_OFFSET_CRIT_CHANCE,
            effect = new BuffDataCritChance
            {
                id = BuffIds.CritChance3,
                isStackable = true,
                dur = DURATION,
                critChanceAdd = GetChance(level),
            },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetChance(level)), withSteps, Percent(LEVEL_CHANCE)),
        Amount(Seconds(DURATION)));
}
