/*
 * Holds the amount of damage converted and two separate periods, period and eventPeriod.
 */
namespace Simulation;

public class BuffDataTrinketGuidance(float damageConverted, float period, float eventPeriod) : BuffData
{
    public float damageConverted = damageConverted;
    public float period = period;
    public float eventPeriod = eventPeriod;
}
