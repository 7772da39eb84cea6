namespace Simulation;

public class SkillDataBaseSelfDestruct : SkillActiveDataBase
{
    public SkillDataBaseSelfDestruct()
    {
        nameKey = "SKILL_NAME_KAMIKAZE";
        descKey = "SKILL_DESC_KAMIKAZE";
        requiredHeroLevel = 0;
        maxLevel = 10;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
