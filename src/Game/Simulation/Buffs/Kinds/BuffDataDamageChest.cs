namespace Simulation;

public class BuffDataDamageChest : BuffData
{
    public double damageAdd;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (target is Enemy enemy && enemy.IsChest())
            damage.amount *= 1 + damageAdd;
    }
}
