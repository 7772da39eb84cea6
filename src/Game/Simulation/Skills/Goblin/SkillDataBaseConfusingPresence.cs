namespace Simulation;

public class SkillDataBaseConfusingPresence : SkillPassiveDataBase
{
    private const float INITIAL_SLOW = 0.05f;
    private const float LEVEL_SLOW = 0.02f;
    private const float INITIAL_CHANCE = 0.03f;
    private const float LEVEL_CHANCE = 0.01f;
    private const float DURATION = 8f;

    public SkillDataBaseConfusingPresence()
    {
        nameKey = "SKILL_NAME_CONFUSING_PRESENCE";
        descKey = "SKILL_DESC_CONFUSING_PRESENCE";
        requiredHeroLevel = 9;
        maxLevel = 12;
    }

    public float GetChance(int level) => LEVEL_CHANCE * level + INITIAL_CHANCE;

    public float GetSlow(int level) => LEVEL_SLOW * level + INITIAL_SLOW;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataConfusingPresence
        {
            id = BuffIds.ConfusingPresence,
            isPermenant = true,
            chance = GetChance(level),
            effect = new BuffDataAttackSpeed
            {
                isStackable = true,
                dur = DURATION,
                visuals = BuffData.VISUAL_BIT_OFFSET_ATTACK_SLOW,
                attackSpeedAdd = -GetSlow(level),
            },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetChance(level)), withSteps, Percent(LEVEL_CHANCE)),
        Amount(Percent(GetSlow(level)), withSteps, Percent(LEVEL_SLOW)),
        Amount(PreciseSeconds(DURATION)));
}
