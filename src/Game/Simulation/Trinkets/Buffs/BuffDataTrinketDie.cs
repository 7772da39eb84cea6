namespace Simulation;

public class BuffDataTrinketDie : BuffData
{
    public override void OnDeathSelf(Buff buff) => TrinketProgress.Count(buff);
}
