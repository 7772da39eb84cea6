namespace Simulation;

public class BuffDataHarmfulShield(double damageAdd) : BuffData
{
    public double damageAdd = damageAdd;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (BuffTools.HasShield(buff))
            damage.amount *= 1 + damageAdd;
    }
}
