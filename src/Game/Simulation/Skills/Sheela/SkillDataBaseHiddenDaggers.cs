namespace Simulation;

public class SkillDataBaseHiddenDaggers : SkillPassiveDataBase
{
    public const int BASE_AMMO = 6;

    public SkillDataBaseHiddenDaggers()
    {
        nameKey = "SKILL_NAME_HIDDEN_DAGGERS";
        descKey = "SKILL_DESC_HIDDEN_DAGGERS";
        descFullKey = "SKILL_DESC_FULL_HIDDEN_DAGGERS";
        requiredHeroLevel = 5;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
