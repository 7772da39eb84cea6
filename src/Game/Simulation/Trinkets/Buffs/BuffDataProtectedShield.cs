namespace Simulation;

public class BuffDataProtectedShield(double defense) : BuffData
{
    public double defense = defense;

    public override void OnPreTakeDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (BuffTools.HasShield(buff))
            damage.amount *= 1 - defense;
    }
}
