namespace Simulation;

public class SkillDataBaseTasteOfRevege : SkillPassiveDataBase
{
    private const float INITIAL_DAMAGE_INCREASE = 0.8f;
    private const float DAMAGE_INCREASE_PER_LEVEL = 0.2f;
    private const float INITIAL_DUR = 5f;
    private const float DUR_PER_LEVEL = 0.5f;
    private const float TIME_MAX = 60f;

    public SkillDataBaseTasteOfRevege()
    {
        nameKey = "SKILL_NAME_TASTEOFREVENGE";
        descKey = "SKILL_DESC_TASTEOFREVENGE";
        requiredHeroLevel = 6;
        maxLevel = 5;
    }

    public float GetDamageIncrease(int level) => DAMAGE_INCREASE_PER_LEVEL * level + INITIAL_DAMAGE_INCREASE;

    public float GetDur(int level) => DUR_PER_LEVEL * level + INITIAL_DUR;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataTasteOfRevenge
        {
            id = BuffIds.TasteOfRevenge,
            isPermenant = true,
            visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_ADD,
            timeMax = TIME_MAX,
            addTime = GetDur(level),
            damageIncrease = GetDamageIncrease(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageIncrease(level)), withSteps, Percent(DAMAGE_INCREASE_PER_LEVEL)),
        Amount(PreciseSeconds(GetDur(level)), withSteps, PreciseSeconds(DUR_PER_LEVEL)),
        Amount(PreciseSeconds(TIME_MAX)));
}
