/*
 * Pairs a probability with a duration, both set at construction, under the id Shock.
 */
namespace Simulation;

public class BuffDataShock : BuffData
{
    public float probability;
    public float duration;

    public BuffDataShock(float probability, float duration)
    {
        this.probability = probability;
        this.duration = duration;
        id = BuffIds.Shock;
    }
}
