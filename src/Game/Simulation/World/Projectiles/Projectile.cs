/*
 * Describes one shot and follows its flight on one clock, timeOnAir. The main constructor copies
 * the given path and aims it through InitPath, which joins the thrower's position to the point
 * GetAim picks for the target type. From then on GetFlyRatio turns the clock into a share of
 * durFly, and the path turns that share into a place and a direction. Damage, buffs and impact
 * effects are only carried here as data; delivering them is left to the code that holds the shot.
 */
namespace Simulation;

/// <summary>A shot in flight. Its path is fixed once it is thrown; only its time advances.</summary>
public class Projectile
{
    public enum Type
    {
        REVERSED_EXCALIBUR_MUD = 0,
        BOSS = 1,
        APPLE = 2,
        APPLE_BOMBARD = 3,
        APPLE_AID = 4,
        DEREK_MAGIC_BALL = 5,
        DEREK_BOOK = 6,
        BOMBERMAN_DINAMIT = 7,
        BOMBERMAN_FIREWORK = 8,
        BOMBERMAN_FIRE_CRACKER = 9,
        SHEELA = 10,
        DWARF_CORRUPTED = 11,
        HUMAN_CORRUPTED = 12,
        SAM_AXE = 13,
        SAM_BOTTLE = 14,
        BLIND_ARCHER_ATTACK = 15,
        BLIND_ARCHER_AUTO = 16,
        BLIND_ARCHER_ULTI = 17,
        ELF_CORRUPTED = 18,
        TOTEM_ICE_SHARD = 19,
        MANGOLIES = 20,
        TOTEM_EARTH = 21,
        TOTEM_EARTH_SMALL = 22,
        TOTEM_EARTH_STAR = 23,
        GOBLIN_SACK = 24,
        GOBLIN_SMOKE_BOMB = 25,
        WARLOCK_ATTACK = 26,
        WARLOCK_SWARM = 27,
        WARLOCK_REGRET = 28,
        CHARM_DAGGER = 29,
        METEOR = 30,
        FLUTE = 31,
    }

    public enum TargetType
    {
        SINGLE_ENEMY = 0,
        ALL_ENEMIES = 1,
        SINGLE_ALLY_ANY = 2,
        SINGLE_ALLY_MIN_HEALTH = 3,
        SINGLE_ALLY_ANY_SELF = 4,
        NONE = 5,
    }

    public Unit? by;
    public Type type;
    public TargetType targetType;
    public UnitHealthy? target;
    /// <summary>
    /// GetAim reads it only for TargetType.NONE.
    /// </summary>
    public Vector3 targetPosition;
    public Vector3 startPointOffset;
    public Vector3 endPointOffset;
    public float durFly;
    /// <summary>The share of the flight after which the hit is delivered.</summary>
    public float damageMomentTimeRatio = 1f;
    public bool hasDamaged;
    public ProjectilePath path;
    public float timeOnAir;
    public Damage? damage;
    public List<BuffData>? buffs;
    public Damage? damageArea;
    public float damageAreaR;
    public VisualEffect? visualEffect;
    public int visualVariation;
    public float scale = 1f;
    /// <summary>The hit goes to <see cref="target"/> itself; otherwise to whoever stands at the end point.</summary>
    public bool targetLocked;
    public int projectileAlternativeIndex = -1;
    /// <summary>Set by a buff that keeps the shot from being thrown.</summary>
    public bool discarded;
    public SoundEvent? soundImpact;
    /// <summary>Degrees per second.</summary>
    public float rotateSpeed;

    /// <summary>
    /// Leaves path unset, so one must be assigned before the shot is aimed or asked for its
    /// position.
    /// </summary>
    public Projectile()
    {
    }

    /// <summary>
    /// Suits the kinds that ignore targetPosition; with NONE this form aims at the origin.
    /// </summary>
    public Projectile(Unit? by, Type type, TargetType targetType, UnitHealthy? target, float durFly, ProjectilePath pathToCopy)
        : this(by, type, targetType, target, durFly, pathToCopy, Vector3.Zero)
    {
    }

    public Projectile(Unit? by, Type type, TargetType targetType, UnitHealthy? target, float durFly, ProjectilePath pathToCopy, Vector3 targetPos)
    {
        this.by = by;
        this.type = type;
        this.targetType = targetType;
        this.target = target;
        this.durFly = durFly;
        targetPosition = targetPos;
        // The shot gets its own path object, so one template can serve many shots without their
        // end points overwriting each other.
        path = pathToCopy.GetCopy();
        // Has to come last, since aiming reads the type, thrower, target, flight time and path set
        // above.
        InitPath();
    }

    /// <summary>Aims the path from the thrower to the target; call it again after changing the target or an offset.</summary>
    public void InitPath()
    {
        // Offsets given in an object initializer arrive after the constructor has aimed, so they
        // take effect only with another InitPath call.
        Vector3 start = AttachmentOffsets.GetProjectileStart(type) + startPointOffset;
        // Without a thrower the start is made of the offsets alone, counted from the origin.
        if (by != null)
            start += by.pos;
        path.Init(start, GetAim() + endPointOffset);
    }

    /// <summary>
    /// Sets both ends directly, passing over thrower, target and offsets; a later InitPath without
    /// arguments replaces them.
    /// </summary>
    public void InitPath(Vector3 posStart, Vector3 posEnd) => path.Init(posStart, posEnd);

    private Vector3 GetAim()
    {
        switch (targetType)
        {
            case TargetType.SINGLE_ENEMY:
            case TargetType.SINGLE_ALLY_ANY:
            case TargetType.SINGLE_ALLY_MIN_HEALTH:
            case TargetType.SINGLE_ALLY_ANY_SELF:
                // A shot at a single unit still needs an end point when it has no target, so it
                // heads for the enemy centre, for the ally kinds too.
                if (target == null)
                    return World.ENEMY_CENTER;
                // The path does not follow its target, so an enemy is aimed at where it will be
                // after durFly seconds. Other units are aimed at where they stand now.
                Vector3 aim = target is Enemy enemy ? enemy.GetPosAfterTime(durFly) : target.pos;
                aim += target.GetProjectileTargetOffset();
                // The scatter is drawn anew at each aiming, so repeated InitPath calls can give
                // different end points for the same target.
                Vector2 scatter = target.GetProjectileTargetRandomness() * GameMath.GetRandomPointInUnitCircle();
                return aim + new Vector3(scatter, 0f);
            case TargetType.ALL_ENEMIES:
                return World.ENEMY_CENTER;
            case TargetType.NONE:
                return targetPosition;
            default:
                throw new NotImplementedException();
        }
    }

    /// <summary>
    /// The path and both damages go through their own GetCopy, but the buffs list is shared, so a
    /// change to it shows in both shots. Time in the air carries over, while hasDamaged, discarded,
    /// scale, rotateSpeed, the offsets, the visual effect and the impact sound start at their
    /// defaults.
    /// </summary>
    public Projectile GetCopy() => new()
    {
        by = by,
        type = type,
        targetType = targetType,
        target = target,
        durFly = durFly,
        timeOnAir = timeOnAir,
        damageMomentTimeRatio = damageMomentTimeRatio,
        buffs = buffs,
        damageAreaR = damageAreaR,
        targetLocked = targetLocked,
        targetPosition = targetPosition,
        visualVariation = visualVariation,
        path = path.GetCopy(),
        damage = damage?.GetCopy(),
        damageArea = damageArea?.GetCopy(),
    };

    public bool TargetsSingleEnemy() => targetType == TargetType.SINGLE_ENEMY;

    public bool TargetsAllEnemies() => targetType == TargetType.ALL_ENEMIES;

    public bool TargetsSingleAlly() =>
        targetType is TargetType.SINGLE_ALLY_ANY or TargetType.SINGLE_ALLY_MIN_HEALTH or TargetType.SINGLE_ALLY_ANY_SELF;

    public bool TargetsSingleAllyRandom() => targetType == TargetType.SINGLE_ALLY_ANY;

    public bool TargetsSingleAllyWithMinHealth() => targetType == TargetType.SINGLE_ALLY_MIN_HEALTH;

    public bool TargetsSingleAllySelfRandom() => targetType == TargetType.SINGLE_ALLY_ANY_SELF;

    /// <summary>
    /// Goes by targetType alone, so it can be true while target is null.
    /// </summary>
    public bool TargetsSingleUnit() => TargetsSingleEnemy() || TargetsSingleAlly();

    public bool TargetNone() => targetType == TargetType.NONE;

    public void Update(float dt) => timeOnAir += dt;

    public bool HasReached() => timeOnAir >= durFly;

    /// <summary>
    /// Half a second into a 2 second flight gives 0.25. The ratio is not capped, so it exceeds 1
    /// once the shot is past its time, and durFly must not be 0.
    /// </summary>
    public float GetFlyRatio() => timeOnAir / durFly;

    public Vector3 GetPos() => path.GetPos(GetFlyRatio());

    public Vector3 GetDir() => path.GetDir(GetFlyRatio());

    /// <summary>
    /// The end fixed at the last aiming, not the place where the target is now.
    /// </summary>
    public Vector3 GetPosEnd() => path.posEnd;
}
