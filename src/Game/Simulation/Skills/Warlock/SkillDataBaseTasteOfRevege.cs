namespace Simulation;

public class SkillDataBaseTasteOfRevege : SkillPassiveDataBase
{
    public SkillDataBaseTasteOfRevege()
    {
        nameKey = "SKILL_NAME_TASTEOFREVENGE";
        descKey = "SKILL_DESC_TASTEOFREVENGE";
        requiredHeroLevel = 6;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
