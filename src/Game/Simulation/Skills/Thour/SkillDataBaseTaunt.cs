namespace Simulation;

public class SkillDataBaseTaunt : SkillActiveDataBase
{
    public SkillDataBaseTaunt()
    {
        nameKey = "SKILL_NAME_TAUNT";
        descKey = "SKILL_DESC_TAUNT";
        requiredHeroLevel = 1;
        maxLevel = 6;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
