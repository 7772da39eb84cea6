/*
 * Adds the cooldown power-up to the world handed to Apply.
 */
namespace Simulation;

public class DropPowerupCooldown : DropPowerup
{
    public override void Apply(World world) => world.AddPowerupCooldown();
}
