namespace Simulation;

public class SkillDataBaseFlare : SkillActiveDataBase
{
    public SkillDataBaseFlare()
    {
        nameKey = "SKILL_NAME_FLARE";
        descKey = "SKILL_DESC_FLARE";
        requiredHeroLevel = 1;
        maxLevel = 6;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
