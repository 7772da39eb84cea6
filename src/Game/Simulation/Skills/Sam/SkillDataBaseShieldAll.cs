namespace Simulation;

public class SkillDataBaseShieldAll : SkillActiveDataBase
{
    public SkillDataBaseShieldAll()
    {
        nameKey = "SKILL_NAME_SHIELDEM_ALL";
        descKey = "SKILL_DESC_SHIELDEM_ALL";
        requiredHeroLevel = 1;
        maxLevel = 9;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
