namespace Simulation;

public class SkillDataBaseDarkRitual : SkillActiveDataBase
{
    public SkillDataBaseDarkRitual()
    {
        nameKey = "SKILL_NAME_DARK_RITUAL";
        descKey = "SKILL_DESC_DARK_RITUAL";
        requiredHeroLevel = 0;
        maxLevel = 4;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
