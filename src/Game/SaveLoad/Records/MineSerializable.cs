namespace SaveLoad;

public class MineSerializable
{
    public bool unlocked;
    public int level;

    /// <summary>Ticks of the last collection.</summary>
    public long time;
}
