namespace Simulation;

public class BuffEventGreedGrenade : BuffEvent
{
    public double goldFactor;

    public override void Apply(Unit by, World world) => BuffTools.DropGoldOfWave(by, world, goldFactor, 1f);
}
