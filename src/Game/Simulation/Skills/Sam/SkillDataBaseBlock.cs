namespace Simulation;

public class SkillDataBaseBlock : SkillPassiveDataBase
{
    public SkillDataBaseBlock()
    {
        nameKey = "SKILL_NAME_BLOCK";
        descKey = "SKILL_DESC_BLOCK";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
