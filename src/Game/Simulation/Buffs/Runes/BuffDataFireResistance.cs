/*
 * Carries an amount to add to maximum heat, under the id FireResistance.
 */
namespace Simulation;

public class BuffDataFireResistance : BuffData
{
    public float heatMaxAdd;

    public BuffDataFireResistance(float heatMaxAdd)
    {
        this.heatMaxAdd = heatMaxAdd;
        id = BuffIds.FireResistance;
    }
}
