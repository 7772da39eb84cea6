namespace Simulation;

public class SkillDataBaseBandage : SkillPassiveDataBase
{
    public SkillDataBaseBandage()
    {
        nameKey = "SKILL_NAME_BANDAGE";
        descKey = "SKILL_DESC_BANDAGE";
        requiredHeroLevel = 8;
        maxLevel = 10;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
