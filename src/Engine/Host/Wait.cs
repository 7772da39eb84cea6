namespace Engine.Host;

/// <summary>What a frame task yields to say when it wants to go on; null means the next frame.</summary>
public sealed class Wait
{
    private readonly Func<bool> isOver;

    private Wait(Func<bool> isOver) => this.isOver = isOver;

    internal bool IsOver => isOver();

    /// <summary>Seconds of scaled game time.</summary>
    public static Wait Seconds(float seconds)
    {
        double end = Clock.Time + seconds;
        return new Wait(() => Clock.Time >= end);
    }

    public static Wait Until(Func<bool> condition) => new(condition);

    public static Wait For(Task operation) => new(() => operation.IsCompleted);
}
