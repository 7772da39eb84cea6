/*
 * Holds healRatio, which stays zero until the creator sets it.
 */
namespace Simulation;

public class BuffDataHealAllyOnDamage : BuffData
{
    public double healRatio;
}
