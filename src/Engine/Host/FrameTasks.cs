using System.Collections;
using System.Collections.Concurrent;

namespace Engine.Host;

/// <summary>
/// Work spread over frames, all on the main thread. A task is an iterator that runs until its first yield at
/// once and is then resumed once a frame, after the game's step. It yields null, a <see cref="Wait"/>,
/// a <see cref="FrameTask"/> or another iterator.
/// </summary>
public static class FrameTasks
{
    private static readonly List<(FrameTask Task, object? Waiting)> running = [];
    private static readonly ConcurrentQueue<Action> posted = new();
    private static int due;

    public static FrameTask Run(IEnumerator steps)
    {
        var task = new FrameTask();
        task.steps.Push(steps);
        object? waiting = null;
        if (Advance(task, ref waiting))
            running.Add((task, waiting));
        return task;
    }

    /// <summary>Runs the action on the main thread in a later frame. May be called from any thread.</summary>
    public static void Post(Action action) => posted.Enqueue(action);

    /// <summary>Resumes everything that is due. The host calls it once a frame.</summary>
    public static void Resume()
    {
        for (; due > 0 && posted.TryDequeue(out Action? action); due--)
            Log.Guard(action);

        int kept = 0;
        int count = running.Count;
        for (int i = 0; i < count; i++)
        {
            (FrameTask task, object? waiting) = running[i];
            if (task.IsDone)
                continue;
            if (Advance(task, ref waiting))
                running[kept++] = (task, waiting);
        }

        // Tasks started meanwhile stand behind those of this frame.
        for (int i = count; i < running.Count; i++)
            running[kept++] = running[i];
        running.RemoveRange(kept, running.Count - kept);
        due = posted.Count;
    }

    /// <summary>Drops all tasks and posted actions.</summary>
    public static void Clear()
    {
        running.Clear();
        posted.Clear();
        due = 0;
    }

    private static bool IsStillWaiting(object? waiting) => waiting switch
    {
        Wait wait => !wait.IsOver,
        FrameTask task => !task.IsDone,
        _ => false
    };

    /// <summary>Goes on when the wait is over, up to the next one. False when the task has ended.</summary>
    private static bool Advance(FrameTask task, ref object? waiting)
    {
        try
        {
            if (IsStillWaiting(waiting))
                return true;
            waiting = null;
            while (!task.IsDone && task.steps.TryPeek(out IEnumerator? steps))
            {
                if (!steps.MoveNext())
                {
                    task.steps.Pop();
                    continue;
                }

                if (steps.Current is not IEnumerator inner)
                {
                    waiting = steps.Current;
                    return !task.IsDone;
                }

                task.steps.Push(inner);
            }
        }
        catch (Exception e)
        {
            Log.Error(e);
        }

        task.IsDone = true;
        return false;
    }
}
