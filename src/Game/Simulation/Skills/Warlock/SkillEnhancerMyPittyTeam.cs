namespace Simulation;

public class SkillEnhancerMyPittyTeam : SkillEnhancerBase
{
    private const float INIITIAL_INCREASE = 0.4f;
    private const float LEVEL_INCREASE = 0.3f;

    public SkillEnhancerMyPittyTeam()
    {
        nameKey = "SKILL_NAME_MY_PITTY_TEAM";
        descKey = "SKILL_DESC_MY_PITTY_TEAM";
        requiredHeroLevel = 11;
        maxLevel = 12;
    }

    public float GetIncrease(int level) => INIITIAL_INCREASE + LEVEL_INCREASE * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_DARK_RITUAL")), Amount(Percent(GetIncrease(level)), withSteps, Percent(LEVEL_INCREASE)));
}
