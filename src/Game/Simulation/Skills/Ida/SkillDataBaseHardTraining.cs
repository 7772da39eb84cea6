namespace Simulation;

public class SkillDataBaseHardTraining : SkillPassiveDataBase
{
    public SkillDataBaseHardTraining()
    {
        nameKey = "SKILL_NAME_HARD_TRAINING";
        descKey = "SKILL_DESC_HARD_TRAINING";
        requiredHeroLevel = 3;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
