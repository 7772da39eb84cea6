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

    public static int GetPackCounter(int index) => GetCounters(index)[index];
    public static void IncrementPackCounter(int index) => GetCounters(index)[index]++;
    public static void ResetPackCounter(int index) => GetCounters(index)[index] = 0;

    /// <summary>The counters, with all that are missing up to this one.</summary>
    private static List<int> GetCounters(int index)
    {
        while (NotOpenedCounters.Count <= index)
            NotOpenedCounters.Add(0);
        return NotOpenedCounters;
    }
}
