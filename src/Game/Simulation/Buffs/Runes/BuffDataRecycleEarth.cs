/*
 * Carries one recharge duration, set at construction, under the id RecycleEarth.
 */
namespace Simulation;

public class BuffDataRecycleEarth : BuffData
{
    public float durationRecharge;

    public BuffDataRecycleEarth(float durationRecharge)
    {
        this.durationRecharge = durationRecharge;
        id = BuffIds.RecycleEarth;
    }
}
