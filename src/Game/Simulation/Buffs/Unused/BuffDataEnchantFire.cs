/*
 * Gives the buff's own unit the configured critical chance effect after a kill.
 */
namespace Simulation;

public class BuffDataEnchantFire : BuffData
{
    public BuffDataCritChance effect;

    public override void OnKilled(Buff buff, UnitHealthy killed) => buff.by.AddBuff(effect, 0, false);
}
