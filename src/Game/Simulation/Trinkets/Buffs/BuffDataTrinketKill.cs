namespace Simulation;

public class BuffDataTrinketKill : BuffData
{
    public override void OnKilled(Buff buff, UnitHealthy killed) => TrinketProgress.Count(buff);
}
