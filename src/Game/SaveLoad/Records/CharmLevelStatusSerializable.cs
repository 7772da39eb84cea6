namespace SaveLoad;

public class CharmLevelStatusSerializable
{
    public int lvl;

    /// <summary>Copies not yet spent on a level.</summary>
    public int usdupe;
}
