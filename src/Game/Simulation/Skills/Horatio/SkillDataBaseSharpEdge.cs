/*
 * Grants a permanent passive buff that carries a second, timed one: a 10 second defense debuff
 * whose strength grows with the skill level.
 */
namespace Simulation;

public class SkillDataBaseSharpEdge : SkillPassiveDataBase
{
    private const float INITIAL_RED = 0.06f;
    private const float LEVEL_RED = 0.04f;
    private const float DURATION = 10f;

    public SkillDataBaseSharpEdge()
    {
        nameKey = "SKILL_NAME_SHARP_EDGE";
        descKey = "SKILL_DESC_SHARP_EDGE";
        requiredHeroLevel = 11;
        maxLevel = 9;
    }

    /// <summary>
    /// Despite the name, this is the extra share of damage taken: level 4 gives 0.04 * 4 + 0.06 =
    /// 0.22, which SetLevel turns into a factor of 1.22 by adding 1.
    /// </summary>
    public float GetReduction(int level) => LEVEL_RED * level + INITIAL_RED;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataSharpEdge
        {
            id = BuffIds.SharpEdge,
            isPermenant = true,
            effect = new BuffDataDefense
            {
                id = BuffIds.Defense1,
                dur = DURATION,
                visuals = BuffData.VISUAL_BIT_OFFSET_DEFENSELESS,
                damageTakenFactor = GetReduction(level) + 1.0,
            },
        };

    /// <summary>
    /// Only the strength gets a step value, because the duration is the same at every level.
    /// </summary>
    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetReduction(level)), withSteps, Percent(LEVEL_RED)),
        Amount(Seconds(DURATION)));
}
