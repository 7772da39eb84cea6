/*
 * Builds a permanent passive that holds a ready-made damage buff. When a boss dies,
 * BuffDataPartyTime passes that inner buff to the boss's opponents, so only the inner one is
 * timed.
 */
namespace Simulation;

public class SkillDataBasePartyTime : SkillPassiveDataBase
{
    private const float DURATION = 12f;
    private const double DAMAGE_ADD_BASE = 0.25;
    private const double DAMAGE_ADD_LEVEL = 0.05;

    public SkillDataBasePartyTime()
    {
        nameKey = "SKILL_NAME_PARTY_TIME";
        descKey = "SKILL_DESC_PARTY_TIME";
        requiredHeroLevel = 8;
        maxLevel = 9;
    }

    /// <summary>
    /// Level 0 gives 0.25 and level 9 gives 0.25 + 0.05 * 9 = 0.7.
    /// </summary>
    public double GetDamageAdd(int level) => DAMAGE_ADD_BASE + DAMAGE_ADD_LEVEL * level;

    /// <summary>
    /// The effect is created once per SetLevel call and reused for each boss killed, so a new level
    /// needs a new call to change its strength.
    /// </summary>
    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataPartyTime
        {
            id = BuffIds.PartyTime,
            isPermenant = true,
            effect = new BuffDataDamage
            {
                id = BuffIds.Damage0,
                isStackable = true,
                dur = DURATION,
                visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_ADD,
                damageAdd = GetDamageAdd(level),
            },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageAdd(level)), withSteps, Percent(DAMAGE_ADD_LEVEL)),
        Amount(Seconds(DURATION)));
}
