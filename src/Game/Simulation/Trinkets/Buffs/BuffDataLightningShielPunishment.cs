namespace Simulation;

public class BuffDataLightningShielPunishment(double damageRatio) : BuffData
{
    public double damageRatio = damageRatio;

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (damage.amount <= 0 || attacker is not UnitHealthy target || !BuffTools.IsFoe(buff, target))
            return;
        Damage answer = damage.GetCopy();
        answer.amount *= damageRatio;
        buff.world.DamageMain(buff.by, target, answer);
    }
}
