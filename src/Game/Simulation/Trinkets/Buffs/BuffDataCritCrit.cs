namespace Simulation;

public class BuffDataCritCrit(float chance) : BuffData
{
    public float chance = chance;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.isCrit && GameMath.Roll(chance))
            damage.amount *= 2;
    }
}
