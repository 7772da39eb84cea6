namespace Simulation;

public class BuffDataTrinketUpgrade : BuffData
{
    public override void OnUpgradedSelf(Buff buff) => TrinketProgress.Count(buff);
}
