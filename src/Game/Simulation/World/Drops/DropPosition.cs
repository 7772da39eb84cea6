namespace Simulation;

/// <summary>Where a rain of currency over a screen starts, lands and is counted.</summary>
public class DropPosition
{
    public Vector3 startPos;
    public Vector3 endPos;
    public Vector3 invPos;
    public bool showSideCurrency;
}
