namespace Simulation;

public class SkillDataBaseTogetherWeStand : SkillPassiveDataBase
{
    public SkillDataBaseTogetherWeStand()
    {
        nameKey = "SKILL_NAME_TOGETHER_WE_STAND";
        descKey = "SKILL_DESC_TOGETHER_WE_STAND";
        requiredHeroLevel = 12;
        maxLevel = 8;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
