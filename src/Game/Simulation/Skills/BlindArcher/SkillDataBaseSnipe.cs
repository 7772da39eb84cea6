namespace Simulation;

public class SkillDataBaseSnipe : SkillActiveDataBase
{
    private const float COOLDOWN = 80f;
    private const double DAMAGE_INIT = 12;
    private const double DAMAGE_LEVEL = 6;

    public SkillDataBaseSnipe()
    {
        nameKey = "SKILL_NAME_SNIPE";
        descKey = "SKILL_DESC_SNIPE";
        requiredHeroLevel = 1;
        maxLevel = 8;
    }

    public double GetDamage(int level) => DAMAGE_INIT + DAMAGE_LEVEL * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.dur = 2.9f;
        data.durInvulnurability = 2.9f;
        data.cooldownMax = COOLDOWN;
        data.events =
        [
            new SkillEventProjectile
            {
                time = 71f / 30f,
                damageType = DamageType.SKILL,
                canCrit = true,
                projectileType = Projectile.Type.BLIND_ARCHER_AUTO,
                targetType = Projectile.TargetType.SINGLE_ENEMY,
                durFly = 0.32f,
                path = new ProjectilePathBomb { heightAddMax = 0.15f },
                damageInDps = GetDamage(level),
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.liaAutoSkills, 0);
        PlayRandomClip(world, by, SoundArchieve.inst.liaUltiAttacks, skillData.events[0].time);
        PlayVoice(world, by, SoundArchieve.inst.voLiaSkillAuto1);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamage(level)), withSteps, Percent(DAMAGE_LEVEL))) + Cooldown(COOLDOWN);
}
