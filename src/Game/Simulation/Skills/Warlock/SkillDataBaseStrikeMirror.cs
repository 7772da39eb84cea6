namespace Simulation;

public class SkillDataBaseStrikeMirror : SkillPassiveDataBase
{
    private const float MIRROR_CHANCE_INITIAL = 0.06f;
    private const float MIRROR_CHANCE_PER_LEVEL = 0.03f;
    private const float MIRROR_PERCENTAGE_INITIAL = 0.1f;
    private const float MIRROR_PERCENTAGE_PER_LEVEL = 0.05f;

    public SkillDataBaseStrikeMirror()
    {
        nameKey = "SKILL_NAME_STRIKE_MIRROR";
        descKey = "SKILL_DESC_STRIKE_MIRROR";
        requiredHeroLevel = 5;
        maxLevel = 11;
    }

    public float GetMirrorChance(int level) => MIRROR_CHANCE_PER_LEVEL * level + MIRROR_CHANCE_INITIAL;

    public float GetDamagePercentage(int level) => MIRROR_PERCENTAGE_PER_LEVEL * level + MIRROR_PERCENTAGE_INITIAL;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataMirrorDamageAlly
        {
            id = BuffIds.StrikeMirror,
            isPermenant = true,
            mirrorChance = GetMirrorChance(level),
            mirrorPercentage = GetDamagePercentage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetMirrorChance(level)), withSteps, Percent(MIRROR_CHANCE_PER_LEVEL)),
        Amount(Percent(GetDamagePercentage(level)), withSteps, Percent(MIRROR_PERCENTAGE_PER_LEVEL)));
}
