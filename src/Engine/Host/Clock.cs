using System.Diagnostics;

namespace Engine.Host;

/// <summary>The frame's times in seconds. They stand still between two frames.</summary>
public static class Clock
{
    /// <summary>Time since the last frame, times <see cref="TimeScale"/>.</summary>
    public static float Delta { get; private set; }

    public static float UnscaledDelta { get; private set; }

    /// <summary>Sum of all <see cref="Delta"/>.</summary>
    public static double Time { get; private set; }

    public static double UnscaledTime { get; private set; }

    public static int FrameCount { get; private set; }

    public static float TimeScale { get; set; } = 1f;

    /// <summary>Seconds since the process started; the only value here that runs on within a frame.</summary>
    public static double SinceStart => (DateTime.UtcNow - processStart).TotalSeconds;

    private static readonly DateTime processStart = Process.GetCurrentProcess().StartTime.ToUniversalTime();

    /// <summary>Begins a frame. The host calls it; so does whoever runs the game without a window.</summary>
    public static void Advance(float seconds)
    {
        UnscaledDelta = seconds;
        Delta = seconds * TimeScale;
        UnscaledTime += seconds;
        Time += Delta;
        FrameCount++;
    }
}
