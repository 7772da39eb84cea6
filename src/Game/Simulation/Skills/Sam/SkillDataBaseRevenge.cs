namespace Simulation;

public class SkillDataBaseRevenge : SkillActiveDataBase
{
    private const float COOLDOWN = 240f;
    private const float DURATION = 15f;
    private const double INIT_DAMAGE = 2;
    private const double LEVEL_DAMAGE = 0.5;

    public SkillDataBaseRevenge()
    {
        nameKey = "SKILL_NAME_REVENGE";
        descKey = "SKILL_DESC_REVENGE";
        requiredHeroLevel = 0;
        maxLevel = 3;
    }

    public double GetDamage(int level) => INIT_DAMAGE + LEVEL_DAMAGE * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.dur = 0f;
        data.cooldownMax = COOLDOWN;
        data.events =
        [
            new SkillEventBuffSelf
            {
                buff = new BuffDataRainOfAxes
                {
                    id = BuffIds.RainOfAxes,
                    dur = DURATION,
                    damageInTeamDps = GetDamage(level),
                    events =
                    [
                        new BuffEventChangeWeaponToTemp { durChange = 1.3f, weapon = CreateWeapon() },
                        new BuffEventChangeWeaponToOrig { time = DURATION, durChange = 25f / 30f },
                    ],
                },
            },
            new SkillEventBuffSelf
            {
                buff = new BuffDataInvulnerability
                {
                    id = BuffIds.Invulnerability1,
                    visuals = BuffData.VISUAL_BIT_OFFSET_IMMUNITY,
                    dur = DURATION,
                },
            },
        ];
    }

    private static WeaponWoodRandomRanged CreateWeapon()
    {
        var weapon = new WeaponWoodRandomRanged
        {
            id = WeaponIds.SAM_ULTI,
            damageType = DamageType.SKILL,
            projectileType = Projectile.Type.SAM_BOTTLE,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            durFly = 0.23f,
            projectilePath = new ProjectilePathBomb { heightAddMax = 0.2f },
            impactSound = new SoundVariedSimple(SoundArchieve.inst.samAttackImpacts, 1f),
            soundsAttack = [new TimedSound(0f, new SoundVariedSimple(SoundArchieve.inst.samAttacks, 1f))],
        };
        weapon.SetTiming(29f / 30f, 0.3f, 0.01f);
        return weapon;
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.samUltiStart);
        PlayVoice(world, by, SoundArchieve.inst.voSamUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Seconds(DURATION)),
        Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE)))
        + Cooldown(COOLDOWN);
}
