namespace Simulation;

public class SkillDataBaseConfusingPresence : SkillPassiveDataBase
{
    public SkillDataBaseConfusingPresence()
    {
        nameKey = "SKILL_NAME_CONFUSING_PRESENCE";
        descKey = "SKILL_DESC_CONFUSING_PRESENCE";
        requiredHeroLevel = 9;
        maxLevel = 12;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
