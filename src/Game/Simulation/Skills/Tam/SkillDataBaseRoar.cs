namespace Simulation;

public class SkillDataBaseRoar : SkillActiveDataBase
{
    public SkillDataBaseRoar()
    {
        nameKey = "SKILL_NAME_ROAR";
        descKey = "SKILL_DESC_ROAR";
        requiredHeroLevel = 0;
        maxLevel = 8;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
