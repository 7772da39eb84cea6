namespace Simulation;

public class SkillDataBaseMadGirl : SkillPassiveDataBase
{
    public SkillDataBaseMadGirl()
    {
        nameKey = "SKILL_NAME_MAD_GIRL";
        descKey = "SKILL_DESC_MAD_GIRL";
        requiredHeroLevel = 6;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
