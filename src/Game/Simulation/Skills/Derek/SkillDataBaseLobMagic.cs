namespace Simulation;

public class SkillDataBaseLobMagic : SkillActiveDataBase
{
    public SkillDataBaseLobMagic()
    {
        nameKey = "SKILL_NAME_LOB_THE_MAGIC";
        descKey = "SKILL_DESC_LOB_THE_MAGIC";
        requiredHeroLevel = 0;
        maxLevel = 4;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
