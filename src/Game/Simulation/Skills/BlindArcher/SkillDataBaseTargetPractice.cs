namespace Simulation;

public class SkillDataBaseTargetPractice : SkillActiveDataBase
{
    public const float BASE_MISS_CHANCE = 0.2f;
    private const float COOLDOWN = 150f;
    private const float DURATION_INIT = 8f;
    private const float DURATION_LEVEL = 2f;
    private const float SPEED_INCREASE = 2.5f;
    private const double DAMAGE_INCREASE = 2.5;
    private const float MISS_CHANCE_ADD = 0.4f;

    public SkillDataBaseTargetPractice()
    {
        nameKey = "SKILL_NAME_TARGET_PRACTICE";
        descKey = "SKILL_DESC_TARGET_PRACTICE";
        requiredHeroLevel = 0;
        maxLevel = 5;
    }

    public float GetDuration(int level) => DURATION_INIT + DURATION_LEVEL * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        float dur = GetDuration(level);
        data.cooldownMax = COOLDOWN;
        data.dur = 0f;
        data.durInvulnurability = 3f;
        data.events =
        [
            new SkillEventBuffSelf
            {
                buff = new BuffDataAttackSpeed { id = BuffIds.AttackSpeed5, dur = dur, attackSpeedAdd = SPEED_INCREASE },
            },
            new SkillEventBuffSelf
            {
                buff = new BuffDataDamage { id = BuffIds.Damage2, dur = dur, damageAdd = DAMAGE_INCREASE },
            },
            new SkillEventBuffSelf
            {
                buff = new BuffDataMissChanceFactor
                {
                    id = BuffIds.MissChanceFactor,
                    dur = dur,
                    missChanceFactorAdd = MISS_CHANCE_ADD,
                },
            },
            new SkillEventBuffSelf
            {
                buff = new BuffData
                {
                    dur = dur,
                    events =
                    [
                        new BuffEventChangeWeaponToTemp { durChange = 41f / 30f, weapon = CreateWeapon() },
                        new BuffEventChangeWeaponToOrig { time = dur, durChange = 0.7f },
                    ],
                },
            },
        ];
    }

    private static WeaponWoodRandomRanged CreateWeapon()
    {
        var weapon = new WeaponWoodRandomRanged
        {
            id = WeaponIds.LIA_ULTI,
            damageType = DamageType.SKILL,
            projectileType = Projectile.Type.BLIND_ARCHER_ULTI,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            durFly = 0.24f,
            projectilePath = new ProjectilePathBomb { heightAddMax = 0.1f },
            soundsAttack = [new TimedSound(0.40625f, new SoundVariedSimple(SoundArchieve.inst.liaUltiAttacks, 1f))],
        };
        weapon.SetTiming(0.6f, 7f / 30f, 0f);
        return weapon;
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.liaUltiStart);
        PlayVoice(world, by, SoundArchieve.inst.voLiaUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(BASE_MISS_CHANCE)),
        Amount(Percent(BASE_MISS_CHANCE * (1f + MISS_CHANCE_ADD))),
        Amount(Percent(DAMAGE_INCREASE)),
        Amount(Seconds(GetDuration(level)), withSteps, Seconds(DURATION_LEVEL)))
        + Cooldown(COOLDOWN);
}
