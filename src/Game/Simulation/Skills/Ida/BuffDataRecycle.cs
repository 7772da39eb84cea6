/*
 * Adds goldFactor to the world's gold factor, so the bonus is not tied to one unit.
 */
namespace Simulation;

public class BuffDataRecycle : BuffData
{
    public double goldFactor;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) => totEffect.goldFactor += goldFactor;
}
