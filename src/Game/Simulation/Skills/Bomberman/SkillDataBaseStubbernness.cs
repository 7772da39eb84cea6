/*
 * Shortens its owner's revive time with a permanent buff. SetLevel stores the share of time that
 * remains, 1 minus GetReduction, while Describe shows the share taken away.
 */
namespace Simulation;

public class SkillDataBaseStubbernness : SkillPassiveDataBase
{
    private const float INIT_REDUCTION = 0.2f;
    private const float LEVEL_REDUCTION = 0.1f;

    public SkillDataBaseStubbernness()
    {
        nameKey = "SKILL_NAME_STUBBERNNESS";
        descKey = "SKILL_DESC_STUBBERNNESS";
        requiredHeroLevel = 6;
        maxLevel = 6;
    }

    /// <summary>
    /// Level 6 gives 0.8 and so a factor of 0.2; at level 8 the factor would reach 0, which limits
    /// how far maxLevel can go.
    /// </summary>
    public float GetReduction(int level) => level * LEVEL_REDUCTION + INIT_REDUCTION;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataReviveDur
        {
            id = BuffIds.ReviveDur,
            isPermenant = true,
            isStackable = true,
            reviveDurFactorFactor = 1f - GetReduction(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetReduction(level)), withSteps, Percent(LEVEL_REDUCTION)));
}
