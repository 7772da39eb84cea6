namespace Simulation;

public class SkillDataBaseSliceDice : SkillActiveDataBase
{
    public SkillDataBaseSliceDice()
    {
        nameKey = "SKILL_NAME_SLICE_AND_DICE";
        descKey = "SKILL_DESC_SLICE_AND_DICE";
        requiredHeroLevel = 1;
        maxLevel = 6;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
