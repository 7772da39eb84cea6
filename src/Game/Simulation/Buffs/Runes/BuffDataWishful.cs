/*
 * Carries one recharge duration, set at construction, under the id Wishful.
 */
namespace Simulation;

public class BuffDataWishful : BuffData
{
    public float durationRecharge;

    public BuffDataWishful(float durationRecharge)
    {
        this.durationRecharge = durationRecharge;
        id = BuffIds.Wishful;
    }
}
