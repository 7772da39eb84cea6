/*
 * Heals a random enemy by healRatio when an Enemy casts it, otherwise a random hero.
 */
namespace Simulation;

public class BuffEventHealRandom : BuffEvent
{
    public double healRatio;

    public override void Apply(Unit by, World world)
    {
        UnitHealthy? target = by is Enemy ? world.GetRandomEnemy() : world.GetRandomHero();
        target?.Heal(healRatio);
    }
}
