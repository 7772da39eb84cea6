namespace Simulation;

/// <summary>Returns one hit in a few to the enemy that dealt it.</summary>
public class BuffDataPunishment : BuffData
{
    public int numHitReq;
    public double damageFactor;

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (attacker is not Enemy enemy || enemy.IsBoss() || damage.amount <= 0)
            return;
        buff.IncreaseGenericCounter();
        if (buff.genericCounter < numHitReq)
            return;
        buff.ZeroGenericCounter();

        Damage returned = damage.GetCopy();
        returned.amount *= damageFactor;
        // A blocked hit is returned as strong as it was meant.
        if (returned.blockFactor > 0)
            returned.amount *= 1.0 / returned.blockFactor;
        buff.world.DamageMain(buff.by, enemy, returned);
    }

    public override void OnDeathSelf(Buff buff) => buff.ZeroGenericCounter();
}
