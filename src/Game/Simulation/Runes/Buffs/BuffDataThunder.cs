/*
 * Raises the charge requirement in the stats and strengthens the bolt just before it strikes.
 */
namespace Simulation;

/// <summary>Rarer and stronger thunderbolts.</summary>
public class BuffDataThunder : BuffData
{
    public double damageBonus;
    public int chargeAdd;

    public BuffDataThunder(double damageBonus, int chargeAdd)
    {
        this.damageBonus = damageBonus;
        this.chargeAdd = chargeAdd;
        id = BuffIds.Thunder;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemChargeReqAdd += chargeAdd;

    public override void OnPreThunderbolt(Buff buff, UnitHealthy target, Damage damage, bool isSecondary)
    {
        // A bonus of 0.5 makes 1.5 times the damage. Secondary bolts keep theirs.
        if (!isSecondary)
            damage.amount *= damageBonus + 1;
    }
}
