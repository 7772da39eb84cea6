namespace Simulation;

public class SkillDataBaseFrenzy : SkillPassiveDataBase
{
    public SkillDataBaseFrenzy()
    {
        nameKey = "SKILL_NAME_FRENZY";
        descKey = "SKILL_DESC_FRENZY";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
