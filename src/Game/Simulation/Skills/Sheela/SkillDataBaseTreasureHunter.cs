namespace Simulation;

public class SkillDataBaseTreasureHunter : SkillPassiveDataBase
{
    public SkillDataBaseTreasureHunter()
    {
        nameKey = "SKILL_NAME_TREASURE_HUNTER";
        descKey = "SKILL_DESC_TREASURE_HUNTER";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
