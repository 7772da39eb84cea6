using System.Diagnostics;

namespace Engine.Host;

/// <summary>Sleeps between frames so that they come at the wanted rate, and measures the time between them.</summary>
internal sealed class FramePacer
{
    private const double LONGEST_LAG = 0.1;

    private readonly Stopwatch watch = Stopwatch.StartNew();
    private double next;
    private double lastStart;

    /// <summary>The next frame is the first: what came before it took no time.</summary>
    public void Restart() => lastStart = next = watch.Elapsed.TotalSeconds;

    /// <summary>Waits for the next frame and returns the seconds since the last.</summary>
    /// <param name="displayRate">Refreshes a second that the display itself keeps to, or 0.</param>
    public float Wait(int framesPerSecond, float displayRate)
    {
        double period = 1.0 / framesPerSecond;

        // Where the display's own beat fits, it sets the pace, and this clock must never come later than it.
        double beats = displayRate / framesPerSecond;
        if (beats > 0.9 && Math.Abs(beats - Math.Round(beats)) < 0.03)
            period *= 0.97;

        double now = watch.Elapsed.TotalSeconds;
        if (next > now)
        {
            Thread.Sleep(TimeSpan.FromSeconds(next - now));
            now = watch.Elapsed.TotalSeconds;
        }

        next = Math.Max(next + period, now - LONGEST_LAG);
        float delta = (float)(now - lastStart);
        lastStart = now;
        return delta;
    }
}
