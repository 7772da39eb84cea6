namespace Simulation;

public class SkillDataBaseHeHasThePower : SkillActiveDataBase
{
    public SkillDataBaseHeHasThePower()
    {
        nameKey = "SKILL_NAME_I_HAVE_THE_POWER";
        descKey = "SKILL_DESC_I_HAVE_THE_POWER";
        requiredHeroLevel = 1;
        maxLevel = 2;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
