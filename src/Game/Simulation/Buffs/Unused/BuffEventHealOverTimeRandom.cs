/*
 * Gives the effect to a random enemy when an Enemy casts it, otherwise to a random hero.
 */
namespace Simulation;

public class BuffEventHealOverTimeRandom : BuffEvent
{
    public BuffData effect;

    public override void Apply(Unit by, World world)
    {
        UnitHealthy? target = by is Enemy ? world.GetRandomEnemy() : world.GetRandomHero();
        target?.AddBuff(effect, 0, false);
    }
}
