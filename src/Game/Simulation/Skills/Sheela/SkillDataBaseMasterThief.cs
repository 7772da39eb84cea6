namespace Simulation;

public class SkillDataBaseMasterThief : SkillActiveDataBase
{
    private const float COOLDOWN = 300f;
    private const float DURATION = 12f;
    private const float LEVEL_DURATION = 2f;
    private const double DAMAGE_INIT = 3;
    private const double DAMAGE_LEVEL = 1;

    public SkillDataBaseMasterThief()
    {
        nameKey = "SKILL_NAME_MASTER_THIEF";
        descKey = "SKILL_DESC_MASTER_THIEF";
        requiredHeroLevel = 0;
        maxLevel = 6;
    }

    public float GetDuration(int level) => level * LEVEL_DURATION + DURATION;

    public double GetDamage(int level) => DAMAGE_LEVEL * level + DAMAGE_INIT;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        data.dur = 0f;
        data.durInvulnurability = 5f;
        data.events =
        [
            new SkillEventBuffSelf
            {
                buff = new BuffDataMasterThief
                {
                    id = BuffIds.MasterThief,
                    dur = GetDuration(level),
                    damageAdd = GetDamage(level) - 1,
                    events =
                    [
                        new BuffEventChangeWeaponToTemp { durChange = 41f / 30f, weapon = CreateWeapon() },
                        new BuffEventChangeWeaponToOrig { time = GetDuration(level), durChange = 0.7f },
                    ],
                },
            },
        ];
    }

    private static WeaponWoodAllRanged CreateWeapon()
    {
        var weapon = new WeaponWoodAllRanged
        {
            id = WeaponIds.SHEELA_ULTI,
            damageType = DamageType.SKILL,
            projectileType = Projectile.Type.SHEELA,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            projectilePath = new ProjectilePathLinear(),
            durFly = 0.25f,
            soundsAttack = [new TimedSound(11f / 29f, new SoundVariedSimple(SoundArchieve.inst.sheelaAttacks, 1f))],
        };
        weapon.SetTiming(26f / 30f, 0.4f, 0f);
        return weapon;
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.sheelaUlti);
        PlayVoice(world, by, SoundArchieve.inst.voSheelaUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Seconds(GetDuration(level)), withSteps, Seconds(LEVEL_DURATION)),
        Amount(Percent(GetDamage(level)), withSteps, Percent(DAMAGE_LEVEL)))
        + Cooldown(COOLDOWN);
}
