namespace Simulation;

public class SkillDataBaseHoldYourGround : SkillPassiveDataBase
{
    public SkillDataBaseHoldYourGround()
    {
        nameKey = "SKILL_NAME_ARROGANT";
        descKey = "SKILL_DESC_ARROGANT";
        requiredHeroLevel = 9;
        maxLevel = 7;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
