/*
 * Adds to the maximum health factor, so several such buffs sum up.
 */
namespace Simulation;

public class BuffDataHealthMax : BuffData
{
    public double healthMaxAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.healthMaxFactor += healthMaxAdd;
}
