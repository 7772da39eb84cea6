/*
 * Saves up lightning kills in the generic counter and spends them all on the next primary
 * thunderbolt.
 */
namespace Simulation;

/// <summary>Every enemy that lightning kills makes the next thunderbolt stronger.</summary>
public class BuffDataOverload : BuffData
{
    public double damageBonus;

    public BuffDataOverload(double damageBonus)
    {
        this.damageBonus = damageBonus;
        id = BuffIds.Overload;
    }

    public override void OnAfterLightning(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!target.IsAlive())
            buff.IncreaseGenericCounter();
    }

    public override void OnPreThunderbolt(Buff buff, UnitHealthy target, Damage damage, bool isSecondary)
    {
        // A secondary bolt neither gets the bonus nor uses up the count.
        if (isSecondary)
            return;
        // With no kills the factor is 1, so the bolt keeps its normal damage.
        damage.amount *= damageBonus * buff.GetGenericCounter() + 1;
        buff.ZeroGenericCounter();
    }
}
