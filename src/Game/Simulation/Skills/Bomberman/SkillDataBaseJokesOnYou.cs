namespace Simulation;

public class SkillDataBaseJokesOnYou : SkillActiveDataBase
{
    public SkillDataBaseJokesOnYou()
    {
        nameKey = "SKILL_NAME_JOKES_ON_YOU";
        descKey = "SKILL_DESC_JOKES_ON_YOU";
        requiredHeroLevel = 1;
        maxLevel = 8;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
