namespace Simulation;

/// <summary>Shoots at the enemy nearest to the tap until it overheats.</summary>
public class TotemFire : Totem
{
    public const float AUTO_TAP_TIME_REQ_PER_SHOT = 0.13f;
    /// <summary>Seconds after a shot before the totem cools.</summary>
    public const float START_COOL_DURATION = 0.1f;

    public float autoTapTimeCounter;
    public TotemDataFire data;
    public float heat;
    public float startCoolTimer;
    public bool isOverHeated;
    public bool hasJustFired;

    public TotemFire(TotemDataBaseFire dataBase, int[] levelJumps, int level, int xp, World world)
        : base(levelJumps, world)
    {
        data = new TotemDataFire(dataBase, xp + levelJumps[level]);
        this.xp = xp;
        this.level = level;
        UpdateStats(0f);
    }

    public override double GetDps() => GetDamage() * 10;

    public override void UpdateStats(float dt)
    {
        base.UpdateStats(dt);
        statCache.UpdateTotemFire(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus, world.activeChallenge.totalGainedUpgrades);
    }

    public override void UpdateData() => data.SetProgress(GetProgress());

    public override TotemData GetData() => data;

    public override void MultiplyTotemHeat(float factor) => heat *= factor;

    public float GetHeatMax() => statCache.totemHeatMax;

    public float GetHeatPerFire() => statCache.totemHeatPerFire;

    public float GetCoolSpeed() => statCache.totemCoolSpeed;

    public float GetOverCoolSpeed() => statCache.totemOverCoolSpeed;

    public void Fire(Vector3 tapPos) => throw new NotImplementedException();
}
