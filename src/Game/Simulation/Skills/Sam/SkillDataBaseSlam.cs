namespace Simulation;

public class SkillDataBaseSlam : SkillActiveDataBase
{
    public SkillDataBaseSlam()
    {
        nameKey = "SKILL_NAME_SLAM";
        descKey = "SKILL_DESC_SLAM";
        requiredHeroLevel = 1;
        maxLevel = 5;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
