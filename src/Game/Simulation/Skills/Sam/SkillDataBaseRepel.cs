namespace Simulation;

public class SkillDataBaseRepel : SkillPassiveDataBase
{
    public SkillDataBaseRepel()
    {
        nameKey = "SKILL_NAME_REPEL";
        descKey = "SKILL_DESC_REPEL";
        requiredHeroLevel = 5;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
