/*
 * Carries one damage-taken factor, set at construction, under the id Daze.
 */
namespace Simulation;

public class BuffDataDaze : BuffData
{
    public double damageTakenFactor;

    public BuffDataDaze(double damageTakenFactor)
    {
        this.damageTakenFactor = damageTakenFactor;
        id = BuffIds.Daze;
    }
}
