/*
 * Carries one reduction value, set at construction, under the id EnchantedFire.
 */
namespace Simulation;

public class BuffDataEnchantedFire : BuffData
{
    public float reduction;

    public BuffDataEnchantedFire(float reduction)
    {
        this.reduction = reduction;
        id = BuffIds.EnchantedFire;
    }
}
