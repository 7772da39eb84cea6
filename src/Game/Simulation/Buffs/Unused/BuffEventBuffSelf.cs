/*
 * Applies the configured effect to the very unit that raised the event.
 */
namespace Simulation;

public class BuffEventBuffSelf : BuffEvent
{
    public BuffData effect;

    public override void Apply(Unit by, World world) => by.AddBuff(effect, 0, false);
}
