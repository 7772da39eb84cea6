namespace Simulation;

public class SkillDataBaseExplosiveShots : SkillPassiveDataBase
{
    public SkillDataBaseExplosiveShots()
    {
        nameKey = "SKILL_NAME_EXPLOSIVE_SHOTS";
        descKey = "SKILL_DESC_EXPLOSIVE_SHOTS";
        requiredHeroLevel = 7;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
