namespace Simulation;

/// <summary>Summary of one run, taken when it ends in a prestige.</summary>
public class PrestigeRunStat
{
    public double playTime;
    public double mythStones;
    public int stage;
    public bool wasMega;

    public string GetMythstoneString() => (wasMega ? "2x" : "") + GameMath.GetDoubleString(mythStones);
}
