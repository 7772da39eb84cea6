namespace Simulation;

public class SkillDataBaseTargetPractice : SkillActiveDataBase
{
    public const float BASE_MISS_CHANCE = 0.2f;

    public SkillDataBaseTargetPractice()
    {
        nameKey = "SKILL_NAME_TARGET_PRACTICE";
        descKey = "SKILL_DESC_TARGET_PRACTICE";
        requiredHeroLevel = 0;
        maxLevel = 5;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
