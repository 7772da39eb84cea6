namespace Simulation;

public class SkillDataBaseBittersweet : SkillActiveDataBase
{
    public SkillDataBaseBittersweet()
    {
        nameKey = "SKILL_NAME_BITTERSWEET";
        descKey = "SKILL_DESC_BITTERSWEET";
        requiredHeroLevel = 0;
        maxLevel = 10;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
