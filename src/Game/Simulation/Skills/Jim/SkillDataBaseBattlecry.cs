namespace Simulation;

public class SkillDataBaseBattlecry : SkillActiveDataBase
{
    public SkillDataBaseBattlecry()
    {
        nameKey = "SKILL_NAME_BATTLECRY";
        descKey = "SKILL_DESC_BATTLECRY";
        requiredHeroLevel = 1;
        maxLevel = 6;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
