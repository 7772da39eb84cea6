namespace Simulation;

public class SkillDataBaseThunderSomething : SkillActiveDataBase
{
    public SkillDataBaseThunderSomething()
    {
        nameKey = "SKILL_NAME_THUNDER_SOMETHING";
        descKey = "SKILL_DESC_THUNDER_SOMETHING";
        requiredHeroLevel = 1;
        maxLevel = 4;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
