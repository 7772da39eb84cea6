/*
 * Scales a hit before it lands, by whether the target is stunned.
 */
namespace Simulation;

/// <summary>Much more damage to the stunned, less to all others.</summary>
public class BuffDataGlacier : BuffData
{
    public double stunExtraDamage;
    public double normalDamage;

    public BuffDataGlacier(double stunExtraDamage, double normalDamage)
    {
        this.stunExtraDamage = stunExtraDamage;
        this.normalDamage = normalDamage;
        id = BuffIds.Glacier;
    }

    /// <summary>
    /// Both values are offsets from 1: 4 makes five times the damage, -0.5 makes half.
    /// </summary>
    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage) =>
        damage.amount *= (target.HasBuffStun() ? stunExtraDamage : normalDamage) + 1;
}
