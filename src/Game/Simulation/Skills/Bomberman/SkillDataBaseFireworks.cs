namespace Simulation;

public class SkillDataBaseFireworks : SkillActiveDataBase
{
    private const float COOLDOWN = 150f;
    private const float TIME_FIRST_FIRE = 5f;
    private const float TIME_BETWEEN_FIRES = 1f;
    private const int INITIAL_NUM_FIRES = 3;
    private const double INITIAL_DAMAGE = 5;
    private const double LEVEL_DAMAGE = 2.5;

    public SkillDataBaseFireworks()
    {
        nameKey = "SKILL_NAME_FIREWORKS";
        descKey = "SKILL_DESC_FIREWORKS";
        requiredHeroLevel = 1;
        maxLevel = 5;
    }

    public double GetDamage(int level) => level * LEVEL_DAMAGE + INITIAL_DAMAGE;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        int numRockets = INITIAL_NUM_FIRES + (int)Sum<SkillEnhancerBaseMadness>(enhancers, (node, enhancerLevel) => node.GetNumFireworks(enhancerLevel));
        data.cooldownMax = COOLDOWN;
        data.dur = 4.2f;
        data.durInvulnurability = 0f;

        // The rockets fall after the cast has ended: a buff launches them.
        var rockets = new List<BuffEvent>(numRockets);
        for (int i = 0; i < numRockets; i++)
        {
            rockets.Add(new BuffEventProjectile
            {
                time = i * TIME_BETWEEN_FIRES + TIME_FIRST_FIRE,
                canCrit = true,
                projectileType = Projectile.Type.BOMBERMAN_FIREWORK,
                targetType = Projectile.TargetType.ALL_ENEMIES,
                durFly = 1f,
                damageTimeRatio = 0.65f,
                path = new ProjectilePathFromAbove { speedVertical = 5f },
                damageInDps = GetDamage(level),
                damageType = DamageType.SKILL,
            });
        }
        data.events =
        [
            new SkillEventBuffSelf
            {
                buff = new BuffData { dur = numRockets * TIME_BETWEEN_FIRES + TIME_FIRST_FIRE, events = rockets },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        AddSoundEvent(world, by, new SoundBombermanSkillAuto(0, skillData, 0.65f));
        PlayVoice(world, by, SoundArchieve.inst.voBombermanSkillAuto1);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        int numRockets = data is SkillActiveData active
            ? ((SkillEventBuffSelf)active.events[0]).buff.events!.Count
            : INITIAL_NUM_FIRES;
        return Format(
            Amount(numRockets.ToString()),
            Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE)))
            + Cooldown(COOLDOWN);
    }
}
