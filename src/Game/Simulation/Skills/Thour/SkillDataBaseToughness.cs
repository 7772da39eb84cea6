namespace Simulation;

public class SkillDataBaseToughness : SkillPassiveDataBase
{
    public SkillDataBaseToughness()
    {
        nameKey = "SKILL_NAME_TOUGHNESS";
        descKey = "SKILL_DESC_TOUGHNESS";
        requiredHeroLevel = 5;
        maxLevel = 7;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
