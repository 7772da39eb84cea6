/*
 * Adds the revive power-up to whichever world Apply receives.
 */
namespace Simulation;

public class DropPowerupRevive : DropPowerup
{
    public override void Apply(World world) => world.AddPowerupRevive();
}
