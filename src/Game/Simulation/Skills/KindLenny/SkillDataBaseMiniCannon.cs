/*
 * Fires a rapid stream of single-target shots in bursts of up to six per animation. SetLevel
 * counts the shots, rounds up to whole bursts, and derives the cast length, shot times and
 * animations from the burst count. The level raises only the damage of a shot; extra shots come
 * from the Constitution enhancer.
 */
namespace Simulation;

public class SkillDataBaseMiniCannon : SkillActiveDataBase
{
    private const float COOLDOWN = 100f;
    private const int NUM_ATTACKS = 18;
    private const int ATTACK_PER_ANIM = 6;
    private const float DUR_START = 40f / 30f;
    private const float DUR_ATTACK_ANIM = 0.6f;
    private const float DUR_END = 34f / 30f;
    private const double DAMAGE_INIT = 2;
    private const double DAMAGE_PER_LEVEL = 0.75;

    public SkillDataBaseMiniCannon()
    {
        nameKey = "SKILL_NAME_MINI_CANNON";
        descKey = "SKILL_DESC_MINI_CANNON";
        requiredHeroLevel = 0;
        maxLevel = 5;
    }

    public double GetDamage(int level) => DAMAGE_INIT + DAMAGE_PER_LEVEL * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        int numShots = NUM_ATTACKS + (int)Sum<SkillEnhancerBaseConstitution>(enhancers, (node, enhancerLevel) => node.GetCount(enhancerLevel));
        // The cast to float keeps the division from dropping the remainder before rounding up. 18
        // shots need 3 bursts; 20 would need 4.
        int numBursts = GameMath.CeilToInt(numShots / (float)ATTACK_PER_ANIM);
        float durAttack = numBursts * DUR_ATTACK_ANIM;
        float dur = durAttack + DUR_START + DUR_END;

        // These fields belong to this object and not to data. The last two follow the cast length,
        // which depends on the enhancers, so each SetLevel call writes them again.
        timeFadeOutStart = 37f / 30f;
        timeFadeOutEnd = 37f / 30f + 0.2f;
        durStayInFrontCurtain = dur;
        durNonslowable = dur;

        data.dur = dur;
        // The caster is invulnerable for the whole cast, about 4.27 seconds with 18 shots.
        data.durInvulnurability = dur;
        data.cooldownMax = COOLDOWN;

        data.events = new List<SkillEvent>(numShots);
        for (int i = 0; i < numShots; i++)
        {
            // Shots are spread evenly over the attack time: 18 over 1.8 seconds gives one every
            // 0.1. Without the cast to float, i / numShots would be 0 for each shot and they would
            // all leave at once.
            data.events.Add(new SkillEventProjectile
            {
                time = durAttack * (i / (float)numShots) + DUR_START,
                canCrit = true,
                damageInDps = GetDamage(level),
                damageType = DamageType.SKILL,
                projectileType = Projectile.Type.APPLE,
                targetType = Projectile.TargetType.SINGLE_ENEMY,
                visualEffect = new VisualEffect(VisualEffect.Type.HIT, 0.2f),
                path = new ProjectilePathLinear(),
                durFly = 0.12f,
            });
        }

        data.animEvents = new List<SkillAnimEvent>(numBursts + 1);
        for (int i = 0; i < numBursts; i++)
            data.animEvents.Add(new SkillAnimEvent { animIndex = 1, time = DUR_START + DUR_ATTACK_ANIM * i });
        data.animEvents.Add(new SkillAnimEvent { animIndex = 2, time = durAttack + DUR_START });
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        AddSoundEvent(world, by, new SoundLennyUlti(skillData, 1f));
        PlayVoice(world, by, SoundArchieve.inst.voLennyUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        // Counting events works because SetLevel adds only projectiles; an event of another kind
        // would raise the number shown.
        int numShots = data is SkillActiveData active ? active.events.Count : NUM_ATTACKS;
        return Format(
            Amount(numShots.ToString()),
            Amount(Percent(GetDamage(level)), withSteps, Percent(DAMAGE_PER_LEVEL)))
            + Cooldown(COOLDOWN);
    }
}
