namespace Engine.Host;

/// <summary>Draws every second frame while nobody looks: another program has had the keys for a minute, and nothing touched the game.</summary>
internal sealed class DrawingPace
{
    private const float PATIENCE = 60f;

    private float unwatched;
    private bool wasDrawn;

    public bool IsWatched => unwatched < PATIENCE;

    /// <summary>Whether to draw this frame, <paramref name="seconds"/> after the last.</summary>
    public bool IsDue(bool isWatched, float seconds)
    {
        unwatched = isWatched ? 0f : unwatched + seconds;
        return wasDrawn = IsWatched || !wasDrawn;
    }
}
