namespace SaveLoad;

public class QuestOfUpdateSerializable
{
    /// <summary>0 when no event quest runs.</summary>
    public int type;
    public double progress;
    public long startTime;
    public bool isExpired;
}
