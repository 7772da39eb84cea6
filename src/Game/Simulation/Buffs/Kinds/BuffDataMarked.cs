namespace Simulation;

/// <summary>Amplifies hits of the ring, and only those use it up. The live stats are changed for the length of the hit.</summary>
public class BuffDataMarked : BuffData
{
    public double damageBonus;

    public BuffDataMarked(double damageBonus, int lifeCounter)
    {
        this.damageBonus = damageBonus;
        this.lifeCounter = lifeCounter;
        visuals |= VISUAL_BIT_OFFSET_DEFENSELESS;
    }

    public override void OnPreTakeDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (attacker is Totem)
            buff.by.statCache.damageTakenFactor *= damageBonus;
    }

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (attacker is not Totem)
            return;
        buff.by.statCache.damageTakenFactor /= damageBonus;
        buff.DecreaseLifeCounter();
        buff.world.OnTamHitMarkedTargets();
    }
}
