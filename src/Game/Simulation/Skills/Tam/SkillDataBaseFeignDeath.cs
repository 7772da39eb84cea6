namespace Simulation;

public class SkillDataBaseFeignDeath : SkillPassiveDataBase
{
    public SkillDataBaseFeignDeath()
    {
        nameKey = "SKILL_NAME_FEIGN_DEATH";
        descKey = "SKILL_DESC_FEIGN_DEATH";
        requiredHeroLevel = 13;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
