/*
 * Carries one damage bonus, set at construction, under the id Overload.
 */
namespace Simulation;

public class BuffDataOverload : BuffData
{
    public double damageBonus;

    public BuffDataOverload(double damageBonus)
    {
        this.damageBonus = damageBonus;
        id = BuffIds.Overload;
    }
}
