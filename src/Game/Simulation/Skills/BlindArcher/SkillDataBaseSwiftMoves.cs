namespace Simulation;

public class SkillDataBaseSwiftMoves : SkillActiveDataBase
{
    public SkillDataBaseSwiftMoves()
    {
        nameKey = "SKILL_NAME_SWIFT_MOVES";
        descKey = "SKILL_DESC_SWIFT_MOVES";
        requiredHeroLevel = 1;
        maxLevel = 5;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
