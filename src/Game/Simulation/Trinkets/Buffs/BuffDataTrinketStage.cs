namespace Simulation;

public class BuffDataTrinketStage : BuffData
{
    public override void OnNewStage(Buff buff) => TrinketProgress.Count(buff);
}
