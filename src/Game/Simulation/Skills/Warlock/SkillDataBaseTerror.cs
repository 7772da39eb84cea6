namespace Simulation;

public class SkillDataBaseTerror : SkillPassiveDataBase
{
    public SkillDataBaseTerror()
    {
        nameKey = "SKILL_NAME_TERROR";
        descKey = "SKILL_DESC_TERROR";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
