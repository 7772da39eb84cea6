namespace Simulation;

public class SkillDataBaseSharpShooter : SkillPassiveDataBase
{
    public SkillDataBaseSharpShooter()
    {
        nameKey = "SKILL_NAME_SHARP_SHOOTER";
        descKey = "SKILL_DESC_SHARP_SHOOTER";
        requiredHeroLevel = 3;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
