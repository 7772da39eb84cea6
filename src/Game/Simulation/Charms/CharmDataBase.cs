namespace Simulation;

/// <summary>The fixed definition of a charm.</summary>
public partial class CharmDataBase
{
    public int maxLevel;
    public int id;
    public float dropWeight;
    public CharmType charmType;
    public string nameKey;
    public string actvKey;
    public string descKey;

    // Copy draws since each tier last came up.
    public static List<int> NotOpenedCounters = [];

    public static int GetPackCounter(int index) => throw new NotImplementedException();
    public static void IncrementPackCounter(int index) => throw new NotImplementedException();
    public static void ResetPackCounter(int index) => throw new NotImplementedException();
}
