namespace Simulation;

public class SkillDataBaseFastReloader : SkillPassiveDataBase
{
    public const float BASE_RELOAD = 3.5f;
    public const int BASE_AMMO = 4;

    public SkillDataBaseFastReloader()
    {
        nameKey = "SKILL_NAME_FAST_RELOADER";
        descKey = "SKILL_DESC_FAST_RELOADER";
        descFullKey = "SKILL_DESC_FULL_FAST_RELOADER";
        requiredHeroLevel = 5;
        maxLevel = 2;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
