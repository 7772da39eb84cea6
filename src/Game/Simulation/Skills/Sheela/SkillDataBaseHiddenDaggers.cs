namespace Simulation;

public class SkillDataBaseHiddenDaggers : SkillPassiveDataBase
{
    public const int BASE_AMMO = 6;
    private const int INITIAL_AMMO_BONUS = 1;
    private const int LEVEL_AMMO_BONUS = 1;
    private const double INITIAL_DAMAGE_BONUS = 0.1;
    private const double LEVEL_DAMAGE_BONUS = 0.1;

    public SkillDataBaseHiddenDaggers()
    {
        nameKey = "SKILL_NAME_HIDDEN_DAGGERS";
        descKey = "SKILL_DESC_HIDDEN_DAGGERS";
        descFullKey = "SKILL_DESC_FULL_HIDDEN_DAGGERS";
        requiredHeroLevel = 5;
        maxLevel = 4;
    }

    public int GetAmmoBonus(int level) => INITIAL_AMMO_BONUS + level * LEVEL_AMMO_BONUS;

    public double GetDamageBonus(int level) => level * LEVEL_DAMAGE_BONUS + INITIAL_DAMAGE_BONUS;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataWeaponLoad
        {
            id = BuffIds.WeaponLoad,
            isPermenant = true,
            weaponLoadAdd = GetAmmoBonus(level),
            damageAdd = GetDamageBonus(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        string damage = Amount(Percent(GetDamageBonus(level)), withSteps, Percent(LEVEL_DAMAGE_BONUS));
        if (data == null)
            return Format(Amount(BASE_AMMO.ToString()), Wuxe.csl(Ammo(0)), damage);
        return withSteps
            ? Format(Amount(Ammo(level)), Wuxe.csl(Ammo(level + 1)), damage)
            : FormatFull(Amount(Ammo(level)), damage);
    }

    private string Ammo(int level) => (BASE_AMMO + GetAmmoBonus(level)).ToString();
}
