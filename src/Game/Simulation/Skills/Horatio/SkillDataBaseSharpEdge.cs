namespace Simulation;

public class SkillDataBaseSharpEdge : SkillPassiveDataBase
{
    public SkillDataBaseSharpEdge()
    {
        nameKey = "SKILL_NAME_SHARP_EDGE";
        descKey = "SKILL_DESC_SHARP_EDGE";
        requiredHeroLevel = 11;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
