namespace Simulation;

public class SkillDataBaseTranscendence : SkillPassiveDataBase
{
    public SkillDataBaseTranscendence()
    {
        nameKey = "SKILL_NAME_TRANSCENDENCE";
        descKey = "SKILL_DESC_TRANSCENDENCE";
        requiredHeroLevel = 7;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
