namespace Simulation;

public class SkillDataBaseTradeSecret : SkillPassiveDataBase
{
    public SkillDataBaseTradeSecret()
    {
        nameKey = "SKILL_NAME_TRADE_SECRET";
        descKey = "SKILL_DESC_TRADE_SECRET";
        requiredHeroLevel = 2;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
