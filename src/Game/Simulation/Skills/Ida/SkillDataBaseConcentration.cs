namespace Simulation;

public class SkillDataBaseConcentration : SkillActiveDataBase
{
    public SkillDataBaseConcentration()
    {
        nameKey = "SKILL_NAME_CONCENTRATION";
        descKey = "SKILL_DESC_CONCENTRATION";
        requiredHeroLevel = 1;
        maxLevel = 6;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
