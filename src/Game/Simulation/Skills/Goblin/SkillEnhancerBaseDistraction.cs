namespace Simulation;

public class SkillEnhancerBaseDistraction : SkillEnhancerBase
{
    private const float INITIAL_DAMAGE_FACTOR = 0.1f;
    private const float LEVEL_DAMAGE_FACTOR = 0.1f;
    private const float DURATION = 10f;

    public SkillEnhancerBaseDistraction()
    {
        nameKey = "SKILL_NAME_DISTRACTION";
        descKey = "SKILL_DESC_DISTRACTION";
        requiredHeroLevel = 10;
        maxLevel = 6;
    }

    public static float GetDamageFactor(int level) => INITIAL_DAMAGE_FACTOR + LEVEL_DAMAGE_FACTOR * level;

    public static float GetDuration(int level) => DURATION;

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(LM.Get("SKILL_NAME_GREED_GRENADE")),
        Amount(Percent(GetDamageFactor(level)), withSteps, Percent(LEVEL_DAMAGE_FACTOR)),
        Amount(Seconds(GetDuration(level))));
}
