namespace Simulation;

/// <summary>Markers that a hero reads when it receives a buff.</summary>
public static class BuffTags
{
    public static readonly int LENNY_HEAL = 1;
}
