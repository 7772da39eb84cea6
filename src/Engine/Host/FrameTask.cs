using System.Collections;

namespace Engine.Host;

/// <summary>A running task of <see cref="FrameTasks"/>; yield it from another task to wait for its end.</summary>
public sealed class FrameTask
{
    internal readonly Stack<IEnumerator> steps = new();

    /// <summary>The task has ended, was stopped, or failed.</summary>
    public bool IsDone { get; internal set; }

    public void Stop() => IsDone = true;
}
