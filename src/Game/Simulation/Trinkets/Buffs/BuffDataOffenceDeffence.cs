namespace Simulation;

/// <summary>After a number of attacks, one of the others gets a shield.</summary>
public class BuffDataOffenceDeffence(int triggerCount, float shieldAmount) : BuffData
{
    public int triggerCount = triggerCount;
    public float shieldAmount = shieldAmount;
    public int hitCount;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.type == DamageType.SKILL)
            return;
        hitCount++;
        if (hitCount < triggerCount)
            return;
        UnitHealthy? ally = BuffTools.GetRandomOtherAlly(buff.by);
        if (ally == null)
            return;
        hitCount = 0;
        BuffTools.GiveLastingShield(ally, shieldAmount);
    }
}
