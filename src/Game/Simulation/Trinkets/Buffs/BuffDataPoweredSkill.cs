namespace Simulation;

public class BuffDataPoweredSkill(double skillPowerFactor) : BuffData
{
    public double skillPowerFactor = skillPowerFactor;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.type == DamageType.SKILL && BuffTools.IsFoe(buff, target))
            damage.amount *= skillPowerFactor;
    }
}
