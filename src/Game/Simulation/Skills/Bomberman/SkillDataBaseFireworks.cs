namespace Simulation;

public class SkillDataBaseFireworks : SkillActiveDataBase
{
    public SkillDataBaseFireworks()
    {
        nameKey = "SKILL_NAME_FIREWORKS";
        descKey = "SKILL_DESC_FIREWORKS";
        requiredHeroLevel = 1;
        maxLevel = 5;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
