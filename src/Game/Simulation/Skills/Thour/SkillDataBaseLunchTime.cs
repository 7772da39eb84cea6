namespace Simulation;

public class SkillDataBaseLunchTime : SkillActiveDataBase
{
    public SkillDataBaseLunchTime()
    {
        nameKey = "SKILL_NAME_LUNCH_TIME";
        descKey = "SKILL_DESC_LUNCH_TIME";
        requiredHeroLevel = 1;
        maxLevel = 4;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
