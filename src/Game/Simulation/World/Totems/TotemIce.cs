namespace Simulation;

/// <summary>Gathers mana while the player holds and rains shards when released.</summary>
public class TotemIce : Totem
{
    public TotemDataIce data;
    public float mana;
    /// <summary>Mana used and not yet turned into shards.</summary>
    public float manaSpent;
    public bool isGatheringMana;
    public Vector3 posManaGather;
    /// <summary>Seconds since gathering began; counts down while it does not go on.</summary>
    public float timeManaGather = float.NegativeInfinity;
    public bool isHoldingWhileRaining;

    public TotemIce(TotemDataBaseIce dataBase, int[] levelJumps, int level, int xp, World world)
        : base(levelJumps, world)
    {
        data = new TotemDataIce(dataBase, xp + levelJumps[level]);
        this.xp = xp;
        this.level = level;
        UpdateStats(0f);
    }

    public override double GetDps() => GetDamage() * 10;

    public override void UpdateStats(float dt)
    {
        base.UpdateStats(dt);
        statCache.UpdateTotemIce(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus, world.activeChallenge.totalGainedUpgrades);
    }

    public override void UpdateData() => data.SetProgress(GetProgress());

    public override TotemData GetData() => data;

    public override void AddIceMana(float amount) => mana = Math.Min(mana + amount, GetManaMax());

    public bool IsUsingMana() => mana > 0f && !isGatheringMana;

    public float GetManaMax() => statCache.totemIceManaMax;

    public float GetManaGatherSpeed() => statCache.totemIceManaGatherSpeed;

    public float GetManaUseSpeed() => statCache.totemIceManaUseSpeed;

    public float GetShardReqMana() => statCache.totemIceShardReqMana;

    public float GetShardAreaR() => statCache.damageAreaRFactor * data.GetShardAreaR();

    public void ThrowShard() => throw new NotImplementedException();
}
