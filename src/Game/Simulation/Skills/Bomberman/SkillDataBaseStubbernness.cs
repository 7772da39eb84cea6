namespace Simulation;

public class SkillDataBaseStubbernness : SkillPassiveDataBase
{
    public SkillDataBaseStubbernness()
    {
        nameKey = "SKILL_NAME_STUBBERNNESS";
        descKey = "SKILL_DESC_STUBBERNNESS";
        requiredHeroLevel = 6;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
