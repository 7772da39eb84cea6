namespace Simulation;

public class SkillDataBaseDeadlyTwirl : SkillActiveDataBase
{
    public SkillDataBaseDeadlyTwirl()
    {
        nameKey = "SKILL_NAME_DEADLY_TWIRL";
        descKey = "SKILL_DESC_DEADLY_TWIRL";
        requiredHeroLevel = 0;
        maxLevel = 5;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
