namespace Simulation;

public class SkillDataBasePrettyFace : SkillPassiveDataBase
{
    public SkillDataBasePrettyFace()
    {
        nameKey = "SKILL_NAME_PRETTY_FACE";
        descKey = "SKILL_DESC_PRETTY_FACE";
        requiredHeroLevel = 8;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
