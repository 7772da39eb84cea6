namespace Simulation;

public class SkillDataBaseDemonicSwarm : SkillActiveDataBase
{
    public SkillDataBaseDemonicSwarm()
    {
        nameKey = "SKILL_NAME_DEMONIC_SWARM";
        descKey = "SKILL_DESC_DEMONIC_SWARM";
        requiredHeroLevel = 1;
        maxLevel = 4;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
