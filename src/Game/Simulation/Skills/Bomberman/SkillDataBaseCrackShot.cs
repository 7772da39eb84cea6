namespace Simulation;

public class SkillDataBaseCrackShot : SkillPassiveDataBase
{
    public SkillDataBaseCrackShot()
    {
        nameKey = "SKILL_NAME_CRACK_SHOT";
        descKey = "SKILL_DESC_CRACK_SHOT";
        requiredHeroLevel = 9;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
