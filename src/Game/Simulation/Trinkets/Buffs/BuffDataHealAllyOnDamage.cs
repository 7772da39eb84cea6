namespace Simulation;

public class BuffDataHealAllyOnDamage : BuffData
{
    public double healRatio;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        UnitHealthy? ally = BuffTools.GetMostDamagedAlly(buff.by, buff.by);
        ally?.Heal(damage.amount * healRatio / ally.GetHealthMax());
    }
}
