/*
 * Adds its regeneration and maximum health bonus to the unit's totals, so several such buffs sum
 * rather than multiply.
 */
namespace Simulation;

public class BuffDataMaxHealthAndRegen : BuffData
{
    public double healthRegenAdd;
    public double healthBonus;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.healthRegenAdd += healthRegenAdd;
        totEffect.healthMaxFactor += healthBonus;
    }
}
