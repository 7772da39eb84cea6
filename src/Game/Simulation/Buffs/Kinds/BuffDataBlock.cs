namespace Simulation;

public class BuffDataBlock : BuffData
{
    public float chance;
    public double damageBlockFactor;

    public override void OnPreTakeDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (!GameMath.Roll(chance))
            return;
        buff.by.OnBlocked(attacker, damage, damageBlockFactor);
        damage.amount *= 1 - damageBlockFactor;
        damage.blockFactor = 1 - damageBlockFactor;
    }
}
