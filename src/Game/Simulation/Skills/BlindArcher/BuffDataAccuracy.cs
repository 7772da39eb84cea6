namespace Simulation;

/// <summary>Every miss strengthens the next hit.</summary>
public class BuffDataAccuracy : BuffData
{
    public double damageFactorAdd;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.isDodged)
            return;
        damage.amount *= 1.0 + damageFactorAdd * buff.genericCounter;
        buff.ZeroGenericCounter();
    }

    public override void OnMissed(Buff buff, UnitHealthy? target, Damage damage) => buff.IncreaseGenericCounter();
}
