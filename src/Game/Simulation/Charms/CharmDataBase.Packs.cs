namespace Simulation;

// How many copies a charm pack brings: one entry a tier in every list.
public partial class CharmDataBase
{
    public static readonly List<IndexRange> CharmPackRarityDupeCounts =
        [IndexRange.Create(5, 5), IndexRange.Create(20, 20), IndexRange.Create(50, 50)];

    public static readonly List<float> CharmPackBaseRarityTable = [88f, 10f, 2f];

    /// <summary>By how much a tier grows likelier with each draw in which it does not come.</summary>
    public static readonly List<float> WeightIncreasers = [1f, 1.2f, 1.2f];

    /// <summary>Draws since the tier last came; a missing entry counts 0.</summary>
    public static List<int> NotOpenedCounters = [];

    public static int GetPackCounter(int index)
    {
        while (NotOpenedCounters.Count <= index)
        {
            NotOpenedCounters.Add(0);
        }

        return NotOpenedCounters[index];
    }

    public static void IncrementPackCounter(int index) => NotOpenedCounters[index] = GetPackCounter(index) + 1;

    public static void ResetPackCounter(int index)
    {
        if (GetPackCounter(index) > 0)
        {
            NotOpenedCounters[index] = 0;
        }
    }
}
