namespace Simulation;

/// <summary>Strikes the enemy nearest to the tap and gathers charge for a thunderbolt.</summary>
public class TotemLightning : Totem
{
    public const float AUTO_TAP_TIME_REQ_PER_SHOT = 0.08f;
    public const double THUNDER_MULTIPLIER = 8;

    public float autoTapTimeCounter;
    public TotemDataLightning data;
    public int charge;
    public bool hasJustFired;
    public bool hasJustFiredThunder;

    public TotemLightning(TotemDataBaseLightning dataBase, int[] levelJumps, int level, int xp, World world)
        : base(levelJumps, world)
    {
        data = new TotemDataLightning(dataBase, xp + levelJumps[level]);
        this.xp = xp;
        this.level = level;
        UpdateStats(0f);
    }

    public override double GetDps() => GetDamage() * 10;

    public override void UpdateStats(float dt)
    {
        base.UpdateStats(dt);
        statCache.UpdateTotemLightning(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus, world.activeChallenge.totalGainedUpgrades);
    }

    public override void UpdateData() => data.SetProgress(GetProgress());

    public override TotemData GetData() => data;

    public override void AddCharge(int amount)
    {
        charge += amount;
        if (charge > GetChargeReq())
        {
            charge = 0;
            CastThunder(World.ENEMY_CENTER);
        }
    }

    public int GetCharge() => charge;

    public int GetChargeReq() => statCache.totemChargeReq;

    public bool CastLightning(Vector3 tapPos) => throw new NotImplementedException();

    public bool CastThunder(Vector3 tapPos) => throw new NotImplementedException();
}
