/*
 * Throws a book at all enemies that deals damage in team DPS and stuns for 5 seconds. SetLevel
 * writes one projectile event, with the level's damage already multiplied by the Tricks factor.
 * PlaySound and Describe read that event back at index 0 and cast it to SkillEventProjectile, so
 * it has to stay first and keep its type.
 */
namespace Simulation;

public class SkillDataBaseLobMagic : SkillActiveDataBase
{
    private const float COOLDOWN = 240f;
    private const double DAMAGE_INIT = 4;
    private const double DAMAGE_LEVEL = 2;
    private const float STUN_DURATION = 5f;
    private const float DUR = 115f / 30f;
    private const float TIME_THROW = 76f / 30f;

    public SkillDataBaseLobMagic()
    {
        nameKey = "SKILL_NAME_LOB_THE_MAGIC";
        descKey = "SKILL_DESC_LOB_THE_MAGIC";
        requiredHeroLevel = 0;
        maxLevel = 4;
        timeFadeInStart = 0.5f;
        timeFadeInEnd = 0.7f;
        // The fade-out starts, and the stay in front of the curtain and the non-slowable span
        // last, until the same moment the book leaves: 76 / 30, about 2.53 s.
        timeFadeOutStart = TIME_THROW;
        timeFadeOutEnd = 82f / 30f;
        durStayInFrontCurtain = TIME_THROW;
        durNonslowable = TIME_THROW;
    }

    /// <summary>
    /// 4 at level 0, 12 at level 4, before Tricks.
    /// </summary>
    public double GetDamage(int level) => DAMAGE_LEVEL * level + DAMAGE_INIT;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        data.dur = DUR;
        data.durInvulnurability = DUR;
        data.events =
        [
            new SkillEventProjectile
            {
                time = TIME_THROW,
                damageType = DamageType.SKILL,
                canCrit = true,
                projectileType = Projectile.Type.DEREK_BOOK,
                targetType = Projectile.TargetType.ALL_ENEMIES,
                durFly = 0.32f,
                path = new ProjectilePathLinear(),
                damageInTeamDps = GetDamage(level) * SkillEnhancerBaseTricks.GetFactor(enhancers),
                visualEffect = new VisualEffect(VisualEffect.Type.DEREK_BOOK, 0.5f),
                buffs = [new BuffDataStun { id = BuffIds.Stun2, dur = STUN_DURATION }],
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        var book = (SkillEventProjectile)skillData.events[0];
        PlayClip(world, by, SoundArchieve.inst.derekUlti);
        PlayClip(world, by, SoundArchieve.inst.derekThrowBook, book.time);
        // Impact comes at throw plus flight, 2.53 + 0.32 = 2.85 s, and the clip starts 0.3 s after
        // that.
        PlayClip(world, by, SoundArchieve.inst.derekBookExplosion, book.durFly + book.time + 0.3f);
        PlayVoice(world, by, SoundArchieve.inst.voDerekUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        double damage = data is SkillActiveData active
            ? ((SkillEventProjectile)active.events[0]).damageInTeamDps
            : DAMAGE_INIT;
        // Dividing damage by GetDamage(level) recovers the Tricks factor, so the step per level is
        // scaled too: at level 2 with a factor of 1.12, damage is 8.96 and the step 2 * 8.96 / 8 =
        // 2.24.
        return Format(
            Amount(Percent(damage), withSteps, Percent(DAMAGE_LEVEL * damage / GetDamage(level))),
            Amount(Seconds(STUN_DURATION)))
            + Cooldown(COOLDOWN);
    }
}
