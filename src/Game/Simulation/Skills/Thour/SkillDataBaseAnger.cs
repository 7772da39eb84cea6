/*
 * Defines an active skill that puts the hero in a rage with more damage, faster attacks and a
 * temporary weapon. SetLevel fills the skill data with events that first clear the kill count kept
 * by BuffDataAngerManagement and then add the BuffDataAnger buff. That buff's own events swap the
 * weapon in and later restore the old one.
 */
namespace Simulation;

public class SkillDataBaseAnger : SkillActiveDataBase
{
    private const float COOLDOWN = 120f;
    private const float DUR_START = 40f / 30f;
    private const float DURATION = 12f;
    /// <summary>
    /// Indexed by level from 0 to 4, so the table needs maxLevel + 1 entries. BuffDataAnger adds
    /// the value to the damage factor: 4 would turn a factor of 1 into 5.
    /// </summary>
    private static readonly double[] DAMAGE_BONUSES = [4, 6, 8, 10, 12];

    public SkillDataBaseAnger()
    {
        nameKey = "SKILL_NAME_ANGER";
        descKey = "SKILL_DESC_ANGER";
        requiredHeroLevel = 0;
        maxLevel = 4;
    }

    /// <summary>A save may hold a level beyond the table.</summary>
    public double GetDamage(int level) => DAMAGE_BONUSES[Math.Clamp(level, 0, DAMAGE_BONUSES.Length - 1)];

    /// <summary>
    /// Gives 2 for levels 0 to 3. At level 4 the clamp makes both lookups return 12, so the step is
    /// 0 instead of an index error.
    /// </summary>
    public double GetDamageDif(int level) => GetDamage(level + 1) - GetDamage(level);

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        // These timings go on the skill definition rather than on data, and do not depend on the
        // level.
        timeFadeInStart = 0.1f;
        timeFadeInEnd = 0.3f;
        timeFadeOutStart = DUR_START;
        timeFadeOutEnd = DUR_START + 0.2f;
        durStayInFrontCurtain = DUR_START;
        durNonslowable = DUR_START + 0.2f;

        data.cooldownMax = COOLDOWN;
        data.dur = 0f;
        data.durInvulnurability = 5f;
        // Without the reset, kills counted in an earlier rage would use up the extension allowed
        // for this one.
        data.events =
        [
            new SkillEventZeroBuffGenericCounter { buffType = typeof(BuffDataAngerManagement) },
            new SkillEventBuffSelf
            {
                buff = new BuffDataAnger
                {
                    id = BuffIds.Anger,
                    dur = DURATION,
                    damageFactor = GetDamage(level),
                    attackSpeedFactor = 0.5f,
                    events =
                    [
                        new BuffEventChangeWeaponToTemp { durChange = DUR_START, weapon = CreateWeapon() },
                        new BuffEventChangeWeaponToOrig { time = DURATION, durChange = 13f / 30f },
                    ],
                },
            },
        ];
    }

    private static WeaponWood CreateWeapon()
    {
        // Given to both the attack sound and SetTiming, so that the two stay matched when it
        // changes.
        const float DAMAGE_MOMENT = 8f / 31f;
        var weapon = new WeaponWood
        {
            id = WeaponIds.BELLYLARF_ULTI,
            damageType = DamageType.SKILL,
            soundsAttack = [new TimedSound(DAMAGE_MOMENT, new SoundVariedSimple(SoundArchieve.inst.thourUltiAttacks, 1f))],
        };
        weapon.SetTiming(31f / 30f, DAMAGE_MOMENT, 0.01f);
        return weapon;
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.thourUlti);
        PlayVoice(world, by, SoundArchieve.inst.voThourUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamage(level)), withSteps, Percent(GetDamageDif(level))),
        Amount(Seconds(DURATION)))
        + Cooldown(COOLDOWN);
}
