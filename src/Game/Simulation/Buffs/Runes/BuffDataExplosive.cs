/*
 * Pairs a duration with a chance, both set at construction, under the id Explosive.
 */
namespace Simulation;

public class BuffDataExplosive : BuffData
{
    public float duration;
    public float chance;

    public BuffDataExplosive(float duration, float chance)
    {
        this.duration = duration;
        this.chance = chance;
        id = BuffIds.Explosive;
    }
}
