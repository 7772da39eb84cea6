namespace Simulation;

public class SkillDataBaseMiniCannon : SkillActiveDataBase
{
    public SkillDataBaseMiniCannon()
    {
        nameKey = "SKILL_NAME_MINI_CANNON";
        descKey = "SKILL_DESC_MINI_CANNON";
        requiredHeroLevel = 0;
        maxLevel = 5;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
