namespace Simulation;

public class SkillDataBaseStrikeMirror : SkillPassiveDataBase
{
    public SkillDataBaseStrikeMirror()
    {
        nameKey = "SKILL_NAME_STRIKE_MIRROR";
        descKey = "SKILL_DESC_STRIKE_MIRROR";
        requiredHeroLevel = 5;
        maxLevel = 11;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
