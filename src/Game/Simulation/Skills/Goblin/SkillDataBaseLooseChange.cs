namespace Simulation;

public class SkillDataBaseLooseChange : SkillPassiveDataBase
{
    public SkillDataBaseLooseChange()
    {
        nameKey = "SKILL_NAME_LOOSE_CHANGE";
        descKey = "SKILL_DESC_LOOSE_CHANGE";
        requiredHeroLevel = 11;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
