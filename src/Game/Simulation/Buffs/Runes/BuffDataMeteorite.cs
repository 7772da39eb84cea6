/*
 * Holds the period and damage of its meteorites, a duration bonus and a timer that starts at zero,
 * under the id Meteorite.
 */
namespace Simulation;

public class BuffDataMeteorite : BuffData
{
    public float meteoritePeriod;
    public double damageMeteorites;
    public float durationAdd;
    public float timer;

    public BuffDataMeteorite(float meteoritePeriod, double damageMeteorites, float durationAdd)
    {
        this.meteoritePeriod = meteoritePeriod;
        this.damageMeteorites = damageMeteorites;
        this.durationAdd = durationAdd;
        id = BuffIds.Meteorite;
    }
}
