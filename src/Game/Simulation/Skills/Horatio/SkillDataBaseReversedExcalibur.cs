/*
 * Defines an active skill that launches one projectile at all enemies, dealing skill damage that
 * can crit and carrying a stun. SetLevel writes the cast timing and the projectile event, with
 * damage and stun length taken from GetDamageBonus and GetStunDuration. Describe reads the same
 * methods, and PlaySound starts three effect clips and a voice line.
 */
using Engine.Sound;

namespace Simulation;

public class SkillDataBaseReversedExcalibur : SkillActiveDataBase
{
    private const float COOLDOWN = 120f;
    private const double INITIAL_DAMAGE_BONUS = 4;
    private const double LEVEL_DAMAGE_BONUS = 2;
    private const float INITIAL_STUN_DURATION = 2f;
    private const float LEVEL_STUN_DURATION = 1f;

    public SkillDataBaseReversedExcalibur()
    {
        nameKey = "SKILL_NAME_REVERSED_EXCALIBUR";
        descKey = "SKILL_DESC_REVERSED_EXCALIBUR";
        requiredHeroLevel = 1;
        maxLevel = 6;
    }

    /// <summary>
    /// A multiple of DPS, as it ends up in damageInDps: level 3 gives 4 + 2 * 3 = 10.
    /// </summary>
    public double GetDamageBonus(int level) => INITIAL_DAMAGE_BONUS + LEVEL_DAMAGE_BONUS * level;

    /// <summary>
    /// In seconds: level 0 stuns for 2 and level 3 for 2 + 1 * 3 = 5.
    /// </summary>
    public float GetStunDuration(int level) => INITIAL_STUN_DURATION + LEVEL_STUN_DURATION * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        data.dur = 2.5f;
        data.durInvulnurability = 0f;
        data.events =
        [
            new SkillEventProjectile
            {
                // 0.66 of the 2.5 second cast is 1.65 seconds; with a flight of 0.32 the mud
                // arrives at about 1.97, before the cast ends. Changing data.dur moves the launch
                // but not the flight time.
                time = data.dur * 0.66f,
                canCrit = true,
                damageType = DamageType.SKILL,
                projectileType = Projectile.Type.REVERSED_EXCALIBUR_MUD,
                targetType = Projectile.TargetType.ALL_ENEMIES,
                durFly = 0.32f,
                path = new ProjectilePathLinear(),
                damageInDps = GetDamageBonus(level),
                visualEffect = new VisualEffect(VisualEffect.Type.REVERSED_EXCALIBUR_MUD, 0.5f),
                buffs = [new BuffDataStun { id = BuffIds.Stun1, dur = GetStunDuration(level) }],
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        // Entries 0, 1 and 2 are used below, so the array needs at least three clips.
        AudioClip[] clips = SoundArchieve.inst.horatioReverseExcalibur;
        PlayClip(world, by, clips, 0);
        PlayClip(world, by, clips, 1, 0.5f);
        PlayClip(world, by, clips, 2, 1.8f);
        PlayVoice(world, by, SoundArchieve.inst.voHortaioSkillAuto1);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageBonus(level)), withSteps, Percent(LEVEL_DAMAGE_BONUS)),
        Amount(PreciseSeconds(GetStunDuration(level)), withSteps, PreciseSeconds(LEVEL_STUN_DURATION)))
        + Cooldown(COOLDOWN);
}
