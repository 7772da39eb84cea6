namespace Simulation;

/// <summary>Who comes in a rift; several rifts share one.</summary>
public class RiftEnemySet
{
    public int numEnemiesMin;
    public int numEnemiesMax;
    public List<string> types;
    public List<string>? bosses;
}
