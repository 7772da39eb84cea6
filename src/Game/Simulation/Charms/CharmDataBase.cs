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
}
