namespace Simulation;

public class SkillDataBaseEatApple : SkillActiveDataBase
{
    public SkillDataBaseEatApple()
    {
        nameKey = "SKILL_NAME_EAT_AN_APPLE";
        descKey = "SKILL_DESC_EAT_AN_APPLE";
        requiredHeroLevel = 1;
        maxLevel = 5;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
