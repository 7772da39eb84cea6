namespace Simulation;

/// <summary>More critical hits, and each of them stuns. One stun serves every target.</summary>
public class BuffDataConcussion : BuffData
{
    public BuffDataStun effect;
    public float critChance;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.critChanceAdd += critChance;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.isCrit)
            target.AddBuff(effect, 0, false);
    }
}
