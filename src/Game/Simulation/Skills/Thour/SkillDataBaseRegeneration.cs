namespace Simulation;

public class SkillDataBaseRegeneration : SkillPassiveDataBase
{
    public SkillDataBaseRegeneration()
    {
        nameKey = "SKILL_NAME_REGENERATION";
        descKey = "SKILL_DESC_REGENERATION";
        requiredHeroLevel = 10;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
