namespace Simulation;

public class SkillDataBaseOneShot : SkillPassiveDataBase
{
    public SkillDataBaseOneShot()
    {
        nameKey = "SKILL_NAME_ONE_SHOT";
        descKey = "SKILL_DESC_ONE_SHOT";
        requiredHeroLevel = 9;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
