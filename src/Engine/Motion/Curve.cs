namespace Engine.Motion;

/// <summary>What a curve does outside its keys.</summary>
public enum Wrap { Clamp, Loop, PingPong }

/// <summary>A smooth line through keys of time and value, read at any time.</summary>
public sealed class Curve
{
    private readonly (float Time, float Value, float Slope)[] keys;

    public Curve(params ReadOnlySpan<(float Time, float Value)> points)
    {
        if (points.Length == 0)
            throw new ArgumentException("A curve needs at least one key.");
        keys = new (float, float, float)[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            (float Time, float Value) before = points[Math.Max(0, i - 1)];
            (float Time, float Value) after = points[Math.Min(points.Length - 1, i + 1)];
            // Peaks and ends lie flat, so that nothing overshoots its keys.
            bool turns = (points[i].Value - before.Value) * (after.Value - points[i].Value) <= 0;
            keys[i] = (points[i].Time, points[i].Value, turns ? 0 : (after.Value - before.Value) / (after.Time - before.Time));
        }
    }

    public Wrap Wrap { get; init; }

    public float Duration => keys[^1].Time;

    public float At(float time)
    {
        float first = keys[0].Time;
        float length = Duration - first;
        if (Wrap != Wrap.Clamp && length > 0)
        {
            float span = Wrap == Wrap.Loop ? length : length * 2;
            time = (time - first) % span;
            if (time < 0)
                time += span;
            time = first + (time > length ? span - time : time);
        }
        if (time <= first)
            return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            if (time >= keys[i].Time)
                continue;
            ((float Time, float Value, float Slope) a, (float Time, float Value, float Slope) b) = (keys[i - 1], keys[i]);
            float d = b.Time - a.Time;
            float t = (time - a.Time) / d;
            (float t2, float t3) = (t * t, t * t * t);
            return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * d * a.Slope + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * d * b.Slope;
        }
        return keys[^1].Value;
    }
}
