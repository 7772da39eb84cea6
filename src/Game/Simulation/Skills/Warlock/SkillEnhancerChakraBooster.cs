namespace Simulation;

public class SkillEnhancerChakraBooster : SkillEnhancerBase
{
    public SkillEnhancerChakraBooster()
    {
        nameKey = "SKILL_NAME_CHAKRA_BOOSTER";
        descKey = "SKILL_DESC_CHAKRA_BOOSTER";
        requiredHeroLevel = 7;
        maxLevel = 4;
    }
}
