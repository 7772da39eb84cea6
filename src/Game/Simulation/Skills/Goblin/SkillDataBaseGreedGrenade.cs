namespace Simulation;

public class SkillDataBaseGreedGrenade : SkillActiveDataBase
{
    public SkillDataBaseGreedGrenade()
    {
        nameKey = "SKILL_NAME_GREED_GRENADE";
        descKey = "SKILL_DESC_GREED_GRENADE";
        requiredHeroLevel = 0;
        maxLevel = 6;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
