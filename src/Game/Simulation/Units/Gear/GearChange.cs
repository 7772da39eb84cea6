namespace Simulation;

/// <summary>What one dropped gear did, for the lootpack screens.</summary>
public class GearChange
{
    public GearData data;
    /// <summary>-1 when the gear was new.</summary>
    public int levelOld;
    public int level;
    /// <summary>Paid out instead, when the drop did not raise the owned level.</summary>
    public double scraps;
}
