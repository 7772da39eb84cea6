namespace SaveLoad;

/// <summary>A trinket as stored: the code and the level of each effect, at equal positions, and its upgrade requirement.</summary>
public class TrinketSerializable
{
    public List<int> effects;
    public List<int> levels;
    public int req;
    public double progress;
}
