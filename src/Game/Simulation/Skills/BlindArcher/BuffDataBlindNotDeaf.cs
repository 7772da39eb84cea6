namespace Simulation;

/// <summary>Every hit in a row is stronger than the one before.</summary>
public class BuffDataBlindNotDeaf : BuffData
{
    public double damageFactorAdd;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.isDodged)
            return;
        damage.amount *= 1.0 + damageFactorAdd * buff.genericCounter;
        buff.IncreaseGenericCounter();
    }

    public override void OnMissed(Buff buff, UnitHealthy? target, Damage damage) => buff.ZeroGenericCounter();
}
