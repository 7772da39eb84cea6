/*
 * Holds a single damage ratio, copied from the constructor argument.
 */
namespace Simulation;

public class BuffDataLightningShielPunishment(double damageRatio) : BuffData
{
    public double damageRatio = damageRatio;
}
