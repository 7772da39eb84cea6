/*
 * Sets up a permanent passive that lowers the owner's taunt value by an amount that grows with
 * level.
 */
namespace Simulation;

public class SkillDataBasePrettyFace : SkillPassiveDataBase
{
    private const float TAUNT_BASE = 0.08f;
    private const float TAUNT_LEVEL = 0.08f;

    public SkillDataBasePrettyFace()
    {
        nameKey = "SKILL_NAME_PRETTY_FACE";
        descKey = "SKILL_DESC_PRETTY_FACE";
        requiredHeroLevel = 8;
        maxLevel = 4;
    }

    /// <summary>
    /// Positive here, from 0.08 at level 0 to 0.4 at level 4, because the text prints it as it is.
    /// SetLevel turns the sign for the buff.
    /// </summary>
    public float GetTaunt(int level) => TAUNT_BASE + TAUNT_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataTaunt
        {
            id = BuffIds.Taunt1,
            isPermenant = true,
            tauntAdd = -GetTaunt(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetTaunt(level)), withSteps, Percent(TAUNT_LEVEL)));
}
