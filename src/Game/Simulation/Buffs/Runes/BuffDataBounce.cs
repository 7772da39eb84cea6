/*
 * Carries the secondary damage amount, set at construction, under the id Bounce.
 */
namespace Simulation;

public class BuffDataBounce : BuffData
{
    public double secondaryDamage;

    public BuffDataBounce(double secondaryDamage)
    {
        this.secondaryDamage = secondaryDamage;
        id = BuffIds.Bounce;
    }
}
