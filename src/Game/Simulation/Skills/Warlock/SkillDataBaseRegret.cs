namespace Simulation;

public class SkillDataBaseRegret : SkillActiveDataBase
{
    public SkillDataBaseRegret()
    {
        nameKey = "SKILL_NAME_REGRET";
        descKey = "SKILL_DESC_REGRET";
        requiredHeroLevel = 1;
        maxLevel = 4;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
