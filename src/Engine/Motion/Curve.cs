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
        for (var i = 0; i < points.Length; i++)
        {
            var before = points[Math.Max(0, i - 1)];
            var after = points[Math.Min(points.Length - 1, i + 1)];
            // Peaks and ends lie flat, so that nothing overshoots its keys.
            var turns = (points[i].Value - before.Value) * (after.Value - points[i].Value) <= 0;
            keys[i] = (points[i].Time, points[i].Value, turns ? 0 : (after.Value - before.Value) / (after.Time - before.Time));
        }
    }

    public Wrap Wrap { get; init; }

    public float Duration => keys[^1].Time;

    public float At(float time)
    {
        var first = keys[0].Time;
        var length = Duration - first;
        if (Wrap != Wrap.Clamp && length > 0)
        {
            var span = Wrap == Wrap.Loop ? length : length * 2;
            time = (time - first) % span;
            if (time < 0)
                time += span;
            time = first + (time > length ? span - time : time);
        }
        if (time <= first)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time >= keys[i].Time)
                continue;
            var (a, b) = (keys[i - 1], keys[i]);
            var d = b.Time - a.Time;
            var t = (time - a.Time) / d;
            var (t2, t3) = (t * t, t * t * t);
            return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * d * a.Slope + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * d * b.Slope;
        }
        return keys[^1].Value;
    }
}
