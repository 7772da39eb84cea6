/*
 * Adds the non-crit damage power-up to the world given to Apply.
 */
namespace Simulation;

public class DropPowerupNonCritDamage : DropPowerup
{
    public override void Apply(World world) => world.AddPowerupNonCritDamage();
}
