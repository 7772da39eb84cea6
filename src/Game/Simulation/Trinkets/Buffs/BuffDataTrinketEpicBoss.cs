namespace Simulation;

public class BuffDataTrinketEpicBoss : BuffData
{
    public override void OnKilled(Buff buff, UnitHealthy killed)
    {
        if (killed is Enemy enemy && enemy.IsEpic())
            TrinketProgress.Count(buff);
    }
}
