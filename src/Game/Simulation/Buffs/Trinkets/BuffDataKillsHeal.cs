/*
 * Holds a heal ratio, zero until the creator assigns it.
 */
namespace Simulation;

public class BuffDataKillsHeal : BuffData
{
    public double healRatio;
}
