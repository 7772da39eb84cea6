namespace Simulation;

public class SkillDataBaseShockWave : SkillActiveDataBase
{
    public SkillDataBaseShockWave()
    {
        nameKey = "SKILL_NAME_SHOCK_WAVE";
        descKey = "SKILL_DESC_SHOCK_WAVE";
        requiredHeroLevel = 0;
        maxLevel = 6;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
