namespace Simulation;

/// <summary>How often a charm comes out of charm packs.</summary>
public static class CharmDropWeightTable
{
    public const float COMMON = 32f;
    public const float UNCOMMON = 16f;
}
