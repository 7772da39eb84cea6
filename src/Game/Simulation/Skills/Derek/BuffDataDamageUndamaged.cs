/*
 * Multiplies damage by 1 + damageFactor when the target's health ratio is strictly above
 * healthFactor; a ratio equal to it gets no bonus.
 */
namespace Simulation;

public class BuffDataDamageUndamaged : BuffData
{
    public double damageFactor;
    public double healthFactor;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (target.healthRatio > healthFactor)
            damage.amount *= 1.0 + damageFactor;
    }
}
