namespace Simulation;

public class SkillDataBaseOutOfControl : SkillActiveDataBase
{
    public SkillDataBaseOutOfControl()
    {
        nameKey = "SKILL_NAME_OUT_OF_CONTROL";
        descKey = "SKILL_DESC_OUT_OF_CONTROL";
        requiredHeroLevel = 1;
        maxLevel = 2;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
