namespace Simulation;

public class SkillDataBaseRevenge : SkillActiveDataBase
{
    public SkillDataBaseRevenge()
    {
        nameKey = "SKILL_NAME_REVENGE";
        descKey = "SKILL_DESC_REVENGE";
        requiredHeroLevel = 0;
        maxLevel = 3;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
