namespace Simulation;

public class SkillDataBaseVillageGirl : SkillPassiveDataBase
{
    public SkillDataBaseVillageGirl()
    {
        nameKey = "SKILL_NAME_VILLAGE_GIRL";
        descKey = "SKILL_DESC_VILLAGE_GIRL";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
