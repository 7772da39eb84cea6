namespace Simulation;

public class SkillDataBaseBombard : SkillActiveDataBase
{
    public SkillDataBaseBombard()
    {
        nameKey = "SKILL_NAME_BOMBARD";
        descKey = "SKILL_DESC_BOMBARD";
        requiredHeroLevel = 1;
        maxLevel = 2;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
