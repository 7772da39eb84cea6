namespace Simulation;

/// <summary>A charm sold for a short time.</summary>
public class FlashOffer
{
    public enum Type
    {
        CHARM = 0,
        SCRAPS = 1,
    }

    public Type type;
    public int charmId;
    public bool isBought;

    /// <summary>The cards that the purchase gave.</summary>
    public int boughtAmount;
}
