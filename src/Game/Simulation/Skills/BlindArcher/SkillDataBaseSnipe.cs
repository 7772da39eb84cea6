namespace Simulation;

public class SkillDataBaseSnipe : SkillActiveDataBase
{
    public SkillDataBaseSnipe()
    {
        nameKey = "SKILL_NAME_SNIPE";
        descKey = "SKILL_DESC_SNIPE";
        requiredHeroLevel = 1;
        maxLevel = 8;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
