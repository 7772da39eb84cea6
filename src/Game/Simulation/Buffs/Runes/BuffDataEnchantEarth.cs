/*
 * Pairs a duration bonus with a multiplier for the next attack, under the id EnchantEarth.
 */
namespace Simulation;

public class BuffDataEnchantEarth : BuffData
{
    public float durationAdd;
    public double multNextAttack;

    public BuffDataEnchantEarth(float durationAdd, double multNextAttack)
    {
        this.durationAdd = durationAdd;
        this.multNextAttack = multNextAttack;
        id = BuffIds.EnchantEarth;
    }
}
