/*
 * Carries one chance value, set at construction, under the id Discharge.
 */
namespace Simulation;

public class BuffDataDischarge : BuffData
{
    public float chance;

    public BuffDataDischarge(float chance)
    {
        this.chance = chance;
        id = BuffIds.Discharge;
    }
}
