/*
 * Adds its amount to the owner's taunt total when stats are applied.
 */
namespace Simulation;

public class BuffDataTaunt : BuffData
{
    public float tauntAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) => totEffect.tauntAdd += tauntAdd;
}
