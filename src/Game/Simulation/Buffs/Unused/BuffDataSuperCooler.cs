/*
 * Adds coolFactorAdd to the totem's cooling factor when unit totals are built.
 */
namespace Simulation;

public class BuffDataSuperCooler : BuffData
{
    public float coolFactorAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemCoolFactor += coolFactorAdd;
}
