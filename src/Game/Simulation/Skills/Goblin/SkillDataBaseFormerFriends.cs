namespace Simulation;

public class SkillDataBaseFormerFriends : SkillPassiveDataBase
{
    private const float INITIAL_REDUCTION = 0.1f;
    private const float LEVEL_REDUCTION = 0.02f;
    private const float DURATION = 10f;

    public SkillDataBaseFormerFriends()
    {
        nameKey = "SKILL_NAME_FORMER_FRIENDS";
        descKey = "SKILL_DESC_FORMER_FRIENDS";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    public float GetReduction(int level) => LEVEL_REDUCTION * level + INITIAL_REDUCTION;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataFormerFriends
        {
            id = BuffIds.FormerFriends,
            isPermenant = true,
            effect = new BuffDataDamage
            {
                dur = DURATION,
                visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_DEC,
                damageAdd = -GetReduction(level),
            },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetReduction(level)), withSteps, Percent(LEVEL_REDUCTION)),
        Amount(PreciseSeconds(DURATION)));
}
