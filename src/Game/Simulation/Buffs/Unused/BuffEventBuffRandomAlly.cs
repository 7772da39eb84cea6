/*
 * Gives the effect to a random living unit on the caster's side, and does nothing when there is
 * none.
 */
namespace Simulation;

public class BuffEventBuffRandomAlly : BuffEvent
{
    public BuffData effect;

    public override void Apply(Unit by, World world)
    {
        UnitHealthy? target = by is Enemy ? world.GetRandomAliveEnemy() : world.GetRandomAliveHero();
        target?.AddBuff(effect, 0, false);
    }
}
