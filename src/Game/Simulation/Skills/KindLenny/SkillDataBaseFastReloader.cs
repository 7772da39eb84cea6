/*
 * Makes the weapon reload faster and hold more ammo through a permanent buff. The buff carries
 * only the additions, while the text shows finished figures worked out from the base values.
 */
namespace Simulation;

public class SkillDataBaseFastReloader : SkillPassiveDataBase
{
    /// <summary>
    /// In this class the two base values feed only the description; changing them leaves the buff
    /// as it is.
    /// </summary>
    public const float BASE_RELOAD = 3.5f;
    public const int BASE_AMMO = 4;
    private const float INITIAL_REDUCE = 0.5f;
    private const float LEVEL_REDUCE = 0.25f;
    private const int INITIAL_AMMO = 1;
    private const int LEVEL_AMMO = 1;

    public SkillDataBaseFastReloader()
    {
        nameKey = "SKILL_NAME_FAST_RELOADER";
        descKey = "SKILL_DESC_FAST_RELOADER";
        descFullKey = "SKILL_DESC_FULL_FAST_RELOADER";
        requiredHeroLevel = 5;
        maxLevel = 2;
    }

    public float GetReductionAmount(int level) => INITIAL_REDUCE + LEVEL_REDUCE * level;

    public int GetLoadAdd(int level) => INITIAL_AMMO + level * LEVEL_AMMO;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataReloadSpeed
        {
            id = BuffIds.ReloadSpeed,
            isPermenant = true,
            amount = GetReductionAmount(level),
            loadAdd = GetLoadAdd(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        // With no data the text compares the bare weapon to level 0: 4 to 5 ammo, and 3.5 seconds
        // to 3.5 / 1.5, about 2.33. With data it gives the current figures, and when steps are
        // wanted it sets those of the next level beside them.
        if (data == null)
        {
            return Format(
                Amount(BASE_AMMO.ToString()), Wuxe.csl(Ammo(0)),
                Amount(GameMath.GetDetailedNumberString(BASE_RELOAD)), Wuxe.csl(ReloadTime(0)));
        }
        if (!withSteps)
            return FormatFull(Amount(Ammo(level)), Amount(ReloadTime(level)));
        return Format(
            Amount(Ammo(level)), Wuxe.csl(Ammo(level + 1)),
            Amount(ReloadTime(level)), Wuxe.csl(ReloadTime(level + 1)));
    }

    private string Ammo(int level) => (BASE_AMMO + GetLoadAdd(level)).ToString();

    /// <summary>What the buff makes of it: the weapon reloads 1 + amount times as fast.</summary>
    private string ReloadTime(int level) =>
        GameMath.GetDetailedNumberString(BASE_RELOAD / (1f + GetReductionAmount(level)));
}
