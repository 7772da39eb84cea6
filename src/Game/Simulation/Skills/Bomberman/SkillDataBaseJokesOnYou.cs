/*
 * Throws a firecracker at a single ally, carrying a 15-second attack speed buff as well as an
 * amount scaled to DPS. SetLevel fills in cooldown and cast length first, then the one projectile
 * event, whose launch is placed by that length. The level changes nothing but the attack speed;
 * Describe prints it through the same GetSpeed that the buff uses.
 */
namespace Simulation;

public class SkillDataBaseJokesOnYou : SkillActiveDataBase
{
    private const float COOLDOWN = 80f;
    private const double DAMAGE_PER = 0.2;
    private const float INIT_SPEED = 0.5f;
    private const float LEVEL_SPEED = 0.2f;
    private const float DURATION = 15f;

    public SkillDataBaseJokesOnYou()
    {
        nameKey = "SKILL_NAME_JOKES_ON_YOU";
        descKey = "SKILL_DESC_JOKES_ON_YOU";
        requiredHeroLevel = 1;
        maxLevel = 8;
    }

    /// <summary>
    /// Level 0 gives 0.5 and level 8 gives 8 * 0.2 + 0.5 = 2.1, shown as a percentage.
    /// </summary>
    public float GetSpeed(float level) => level * LEVEL_SPEED + INIT_SPEED;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        data.dur = 3.4f;
        data.durInvulnurability = 0f;
        data.events =
        [
            new SkillEventProjectile
            {
                // Reads data.dur, so dur must be set before the events are built: 3.4 * 0.75 =
                // 2.55 s into the cast. With 0.8 s of flight the cracker lands at 3.35 s, just
                // before the cast ends.
                time = data.dur * 0.75f,
                damageType = DamageType.SKILL,
                projectileType = Projectile.Type.BOMBERMAN_FIRE_CRACKER,
                targetType = Projectile.TargetType.SINGLE_ALLY_ANY,
                durFly = 0.8f,
                path = new ProjectilePathBomb { heightAddMax = 0.3f },
                damageInDps = DAMAGE_PER,
                visualEffect = new VisualEffect(VisualEffect.Type.BOMBERMAN_DINAMIT, 0.5f),
                buffs =
                [
                    new BuffDataAttackSpeed
                    {
                        id = BuffIds.AttackSpeed4,
                        isStackable = true,
                        visuals = BuffData.VISUAL_BIT_OFFSET_ATTACK_FAST,
                        dur = DURATION,
                        attackSpeedAdd = GetSpeed(level),
                    },
                ],
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        AddSoundEvent(world, by, new SoundBombermanSkillAuto(1, skillData, 1f));
        PlayVoice(world, by, SoundArchieve.inst.voBombermanSkillAuto2);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(DAMAGE_PER)),
        Amount(Percent(GetSpeed(level)), withSteps, Percent(LEVEL_SPEED)),
        Amount(Seconds(DURATION)))
        + Cooldown(COOLDOWN);
}
