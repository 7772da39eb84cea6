/*
 * Adds reload speed and extra weapon load to the unit's totals, as sums.
 */
namespace Simulation;

public class BuffDataReloadSpeed : BuffData
{
    public float amount;
    public int loadAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.reloadSpeedAdd += amount;
        totEffect.weaponLoadAdd += loadAdd;
    }
}
