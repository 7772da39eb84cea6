/*
 * Pairs a damage bonus with a whole number of added charges, under the id Thunder.
 */
namespace Simulation;

public class BuffDataThunder : BuffData
{
    public double damageBonus;
    public int chargeAdd;

    public BuffDataThunder(double damageBonus, int chargeAdd)
    {
        this.damageBonus = damageBonus;
        this.chargeAdd = chargeAdd;
        id = BuffIds.Thunder;
    }
}
