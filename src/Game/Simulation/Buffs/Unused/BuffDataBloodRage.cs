/*
 * Gives the buff's own unit the configured damage effect when OnKilled fires.
 */
namespace Simulation;

public class BuffDataBloodRage : BuffData
{
    public BuffDataDamage effect;

    public override void OnKilled(Buff buff, UnitHealthy killed) => buff.by.AddBuff(effect, 0, false);
}
