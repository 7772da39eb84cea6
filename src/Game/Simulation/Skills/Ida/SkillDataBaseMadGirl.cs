/*
 * Grants the permanent BuffDataMadGirl, which adds attack speed per hit on the same target; the
 * level sets the bonus per hit, while the number of hits that count stays at MAX_STACK.
 */
namespace Simulation;

public class SkillDataBaseMadGirl : SkillPassiveDataBase
{
    private const float INITIAL_ATT_SPEED = 0.3f;
    private const float LEVEL_ATT_SPEED = 0.15f;
    private const int MAX_STACK = 5;

    public SkillDataBaseMadGirl()
    {
        nameKey = "SKILL_NAME_MAD_GIRL";
        descKey = "SKILL_DESC_MAD_GIRL";
        requiredHeroLevel = 6;
        maxLevel = 4;
    }

    /// <summary>
    /// This is the bonus for one hit: level 2 gives 0.15 * 2 + 0.3 = 0.6, so five hits add 3.0.
    /// </summary>
    public float GetAttackSpeed(int level) => LEVEL_ATT_SPEED * level + INITIAL_ATT_SPEED;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataMadGirl
        {
            id = BuffIds.MadGirl,
            isPermenant = true,
            maxStack = MAX_STACK,
            attackSpeedAdd = GetAttackSpeed(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetAttackSpeed(level)), withSteps, Percent(LEVEL_ATT_SPEED)),
        Amount(MAX_STACK.ToString()));
}
