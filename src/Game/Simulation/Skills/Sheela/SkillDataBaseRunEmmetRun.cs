namespace Simulation;

public class SkillDataBaseRunEmmetRun : SkillActiveDataBase
{
    public SkillDataBaseRunEmmetRun()
    {
        nameKey = "SKILL_NAME_RUN_EMMET_RUN";
        descKey = "SKILL_DESC_RUN_EMMET_RUN";
        requiredHeroLevel = 1;
        maxLevel = 4;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
