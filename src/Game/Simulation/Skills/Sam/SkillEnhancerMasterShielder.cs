namespace Simulation;

public class SkillEnhancerMasterShielder : SkillEnhancerBase
{
    private const float INIT_RED = 8f;
    private const float LEVEL_RED = 8f;

    public SkillEnhancerMasterShielder()
    {
        nameKey = "SKILL_NAME_MASTER_SHIELDER";
        descKey = "SKILL_DESC_MASTER_SHIELDER";
        requiredHeroLevel = 11;
        maxLevel = 4;
    }

    public float GetCD(int level) => INIT_RED + LEVEL_RED * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_SHIELDEM_ALL")), Amount(Seconds(GetCD(level)), withSteps, Seconds(LEVEL_RED)));
}
