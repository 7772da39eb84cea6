using Engine.Host;

namespace DevTools;

/// <summary>
/// The lines of the program's log, for a window that shows them: they come from all threads and arrive on the main one, in
/// a later frame, so that a window that logs something itself does not call itself.
/// </summary>
internal sealed class LogFeed : IDisposable
{
    /// <summary>How many lines a window keeps.</summary>
    public const int MOST = 500;

    private readonly Action<string, string, LogKind> take;

    public LogFeed(Action<string, string, LogKind> take)
    {
        this.take = take;
        Log.Written += Pass;
    }

    public void Dispose() => Log.Written -= Pass;

    private void Pass(string text, string stackTrace, LogKind kind) => FrameTasks.Post(() => take(text, stackTrace, kind));
}
