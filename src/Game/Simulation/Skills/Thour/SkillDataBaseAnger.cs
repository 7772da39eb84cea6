namespace Simulation;

public class SkillDataBaseAnger : SkillActiveDataBase
{
    public SkillDataBaseAnger()
    {
        nameKey = "SKILL_NAME_ANGER";
        descKey = "SKILL_DESC_ANGER";
        requiredHeroLevel = 0;
        maxLevel = 4;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
