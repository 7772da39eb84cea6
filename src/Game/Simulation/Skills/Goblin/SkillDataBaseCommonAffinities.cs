namespace Simulation;

public class SkillDataBaseCommonAffinities : SkillActiveDataBase
{
    public SkillDataBaseCommonAffinities()
    {
        nameKey = "SKILL_NAME_COMMON_AFFINITIES";
        descKey = "SKILL_DESC_COMMON_AFFINITIES";
        requiredHeroLevel = 0;
        maxLevel = 4;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
