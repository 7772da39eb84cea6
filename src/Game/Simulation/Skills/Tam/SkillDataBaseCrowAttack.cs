namespace Simulation;

public class SkillDataBaseCrowAttack : SkillActiveDataBase
{
    public SkillDataBaseCrowAttack()
    {
        nameKey = "SKILL_NAME_CROW_ATTACK";
        descKey = "SKILL_DESC_CROW_ATTACK";
        requiredHeroLevel = 1;
        maxLevel = 7;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
