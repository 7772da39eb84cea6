/*
 * Scales the world's gold factor by multiplication, so an amount of 1 changes nothing.
 */
namespace Simulation;

public class BuffDataNotSoFast : BuffData
{
    public double amount;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) => totEffect.goldFactor *= amount;
}
