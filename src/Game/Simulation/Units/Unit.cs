namespace Simulation;

/// <summary>Whatever stands on the battle line and carries buffs: heroes, enemies and the totem.</summary>
public abstract partial class Unit(World world)
{
    /// <summary>Seconds after which somebody who only stands there begins his animation anew. One that counted on would stop after days.</summary>
    protected const float LONGEST_REST = 3600f;

    public World world = world;
    public Vector3 pos;
    public float inStateTimeCounter;
    public List<Buff> buffs = [];
    public BuffTotalUnitEffect buffTotalEffect = new();
    public UnitStatCache statCache = new();

    public abstract string GetId();

    public abstract float GetHeight();

    public Vector3 GetMiddle() => pos + new Vector3(0f, GetHeight() * 0.5f, 0f);

    public abstract float GetScaleHealthBar();

    public abstract float GetScaleBuffVisual();

    public abstract double GetDps();

    public abstract double GetDpsTeam();

    /// <summary>The live list itself: walk it by index.</summary>
    public abstract IReadOnlyList<UnitHealthy> GetAllies();

    /// <summary>The live list itself: walk it by index.</summary>
    public abstract IReadOnlyList<UnitHealthy> GetOpponents();

    public virtual void CoolWeapon(float coolRatio)
    {
    }

    public virtual void CancelCurrentOverheat()
    {
    }

    public virtual void AddCharge(int amount)
    {
    }

    public virtual void MultiplyTotemHeat(float factor)
    {
    }

    public virtual void AddIceMana(float amount)
    {
    }

    public virtual void UpdateStats(float dt) => UpdateBuffTotalEffect(dt);

    public virtual void Update(float dt)
    {
        UpdateBuffs(dt);
        UpdateBuffTimeCounters(dt);
    }

    public abstract void DamageAll(Damage damage);

    public void Damage(UnitHealthy target, Damage damage) => world.DamageMain(this, target, damage);

    public float GetAttackSpeed() => statCache.attackSpeed;

    public double GetDamage() => statCache.damage;

    public double GetDamageAreaFactor() => statCache.damageAreaFactor;

    public float GetMissChance() => statCache.missChance;

    public float GetCritChance() => statCache.critChance;

    public double GetCritFactor() => statCache.critFactor;
}
