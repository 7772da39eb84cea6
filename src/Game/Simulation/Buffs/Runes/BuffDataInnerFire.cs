/*
 * Pairs added damage with a duration, both set at construction, under the id InnerFire.
 */
namespace Simulation;

public class BuffDataInnerFire : BuffData
{
    public double damageAdd;
    public float duration;

    public BuffDataInnerFire(double damageAdd, float duration)
    {
        this.damageAdd = damageAdd;
        this.duration = duration;
        id = BuffIds.InnerFire;
    }
}
