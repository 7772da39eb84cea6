namespace Simulation;

public class SkillDataBaseNegotiate : SkillActiveDataBase
{
    public SkillDataBaseNegotiate()
    {
        nameKey = "SKILL_NAME_NEGOTIATE";
        descKey = "SKILL_DESC_NEGOTIATE";
        requiredHeroLevel = 0;
        maxLevel = 6;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
