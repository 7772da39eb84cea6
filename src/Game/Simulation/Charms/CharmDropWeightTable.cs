namespace Simulation;

/// <summary>How often a charm comes out of charm packs.</summary>
public static class CharmDropWeightTable
{
    public const float COMMON = 32f;
    public const float UNCOMMON = 16f;
    public const float RARE = 8f;
    public const float EPIC = 4f;
    public const float MYTHIC = 2f;
    public const float UNIQUE = 1f;
}
