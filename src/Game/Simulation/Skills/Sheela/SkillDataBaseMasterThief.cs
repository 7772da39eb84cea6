namespace Simulation;

public class SkillDataBaseMasterThief : SkillActiveDataBase
{
    public SkillDataBaseMasterThief()
    {
        nameKey = "SKILL_NAME_MASTER_THIEF";
        descKey = "SKILL_DESC_MASTER_THIEF";
        requiredHeroLevel = 0;
        maxLevel = 6;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
