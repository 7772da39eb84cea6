namespace Simulation;

public class SkillDataBaseReversedExcalibur : SkillActiveDataBase
{
    public SkillDataBaseReversedExcalibur()
    {
        nameKey = "SKILL_NAME_REVERSED_EXCALIBUR";
        descKey = "SKILL_DESC_REVERSED_EXCALIBUR";
        requiredHeroLevel = 1;
        maxLevel = 6;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
