/*
 * Defines a passive skill that installs a permanent buff carrying an attack speed bonus and a
 * duration, both rising linearly with the level.
 */
namespace Simulation;

public class SkillDataBaseFrenzy : SkillPassiveDataBase
{
    private const float ATTACK_SPEED_BASE = 0.5f;
    private const float ATTACK_SPEED_LEVEL = 0.25f;
    private const float DUR_BASE = 10f;
    private const float DUR_LEVEL = 1f;

    public SkillDataBaseFrenzy()
    {
        nameKey = "SKILL_NAME_FRENZY";
        descKey = "SKILL_DESC_FRENZY";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    /// <summary>
    /// Goes from 0.5 at level 0 to 1.5 at level 4, and is handed to the buff as it is, with no 1
    /// added.
    /// </summary>
    public float GetAttackSpeedAdd(int level) => ATTACK_SPEED_LEVEL * level + ATTACK_SPEED_BASE;

    public float GetDuration(int level) => DUR_BASE + DUR_LEVEL * level;

    /// <summary>
    /// The permanence belongs to the carrier buff; the 10 to 14 s from GetDuration go into its
    /// separate duration field.
    /// </summary>
    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataFrenzy
        {
            id = BuffIds.Frenzy,
            isPermenant = true,
            attackSpeed = GetAttackSpeedAdd(level),
            duration = GetDuration(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(LM.Get("SKILL_NAME_CROW_ATTACK")),
        Amount(Percent(GetAttackSpeedAdd(level)), withSteps, Percent(ATTACK_SPEED_LEVEL)),
        Amount(PreciseSeconds(GetDuration(level)), withSteps, PreciseSeconds(DUR_LEVEL)));
}
