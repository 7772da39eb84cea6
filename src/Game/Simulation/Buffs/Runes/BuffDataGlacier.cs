/*
 * Keeps the extra damage for stuns apart from the normal damage, under the id Glacier.
 */
namespace Simulation;

public class BuffDataGlacier : BuffData
{
    public double stunExtraDamage;
    public double normalDamage;

    public BuffDataGlacier(double stunExtraDamage, double normalDamage)
    {
        this.stunExtraDamage = stunExtraDamage;
        this.normalDamage = normalDamage;
        id = BuffIds.Glacier;
    }
}
