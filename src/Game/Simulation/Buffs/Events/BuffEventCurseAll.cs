namespace Simulation;

public class BuffEventCurseAll : BuffEvent
{
    public BuffDataDefense effect;

    public override void Apply(Unit by, World world) => BuffTools.AddToOpponents(by, effect);
}
