namespace Simulation;

public class BuffEventZeroBuffGenericCounter : BuffEvent
{
    public Type buffType;

    public override void Apply(Unit by, World world) => by.ZeroBuffGenericCounter(buffType);
}
