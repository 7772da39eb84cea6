/*
 * Adds goldAdd to the world's gold factor, so several such buffs sum up.
 */
namespace Simulation;

public class BuffDataGold : BuffData
{
    public double goldAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.goldFactor += goldAdd;
}
