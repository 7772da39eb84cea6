namespace Simulation;

public class SkillDataBaseDoubleMissile : SkillPassiveDataBase
{
    public SkillDataBaseDoubleMissile()
    {
        nameKey = "SKILL_NAME_DOUBLE_MISSILE";
        descKey = "SKILL_DESC_DOUBLE_MISSILE";
        requiredHeroLevel = 10;
        maxLevel = 3;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
