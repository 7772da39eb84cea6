/*
 * Carries one duration bonus, set at construction, under the id Remnants.
 */
namespace Simulation;

public class BuffDataRemnants : BuffData
{
    public float durationAdd;

    public BuffDataRemnants(float durationAdd)
    {
        this.durationAdd = durationAdd;
        id = BuffIds.Remnants;
    }
}
