namespace Simulation;

public class SkillDataBasePartyTime : SkillPassiveDataBase
{
    public SkillDataBasePartyTime()
    {
        nameKey = "SKILL_NAME_PARTY_TIME";
        descKey = "SKILL_DESC_PARTY_TIME";
        requiredHeroLevel = 8;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
