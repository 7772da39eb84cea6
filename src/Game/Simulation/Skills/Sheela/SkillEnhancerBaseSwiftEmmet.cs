namespace Simulation;

public class SkillEnhancerBaseSwiftEmmet : SkillEnhancerBase
{
    public SkillEnhancerBaseSwiftEmmet()
    {
        nameKey = "SKILL_NAME_SWIFT_EMMET";
        descKey = "SKILL_DESC_SWIFT_EMMET";
        requiredHeroLevel = 5;
        maxLevel = 4;
    }
}
