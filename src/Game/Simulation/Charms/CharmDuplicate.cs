namespace Simulation;

/// <summary>What a pack gives of one charm.</summary>
public class CharmDuplicate
{
    public const int DupePhaseCount = 3;

    public CharmEffectData charmData;
    public int[] counts = new int[DupePhaseCount];

    public int count => counts[0] + counts[1] + counts[2];
}
