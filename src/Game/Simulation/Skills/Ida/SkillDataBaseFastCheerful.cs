namespace Simulation;

public class SkillDataBaseFastCheerful : SkillActiveDataBase
{
    public SkillDataBaseFastCheerful()
    {
        nameKey = "SKILL_NAME_FAST_AND_CHEERFUL";
        descKey = "SKILL_DESC_FAST_AND_CHEERFUL";
        requiredHeroLevel = 1;
        maxLevel = 3;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
