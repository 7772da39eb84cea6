/*
 * Cuts the owner's heat by a share on each kill: a reduction of 0.25 keeps 75% of it.
 */
namespace Simulation;

/// <summary>Kills cool the ring.</summary>
public class BuffDataEnchantedFire : BuffData
{
    public float reduction;

    public BuffDataEnchantedFire(float reduction)
    {
        this.reduction = reduction;
        id = BuffIds.EnchantedFire;
    }

    public override void OnKilled(Buff buff, UnitHealthy killed) => buff.by.MultiplyTotemHeat(1f - reduction);
}
