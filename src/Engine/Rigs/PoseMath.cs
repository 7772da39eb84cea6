/*
 * Pure functions that reshape the progress between two keys, bound a value and wrap an angle, with
 * no state kept between calls.
 */
namespace Engine.Rigs;

internal static class PoseMath
{
    public static float Of(this KeyEase ease, float u)
    {
        switch (ease)
        {
            case KeyEase.Linear:
                return u;
            // Breaks out to share the smoothstep below: 0.5 first becomes about 0.62, then about
            // 0.67.
            case KeyEase.Out:
                u = MathF.Pow(u, 0.7f);
                break;
            case KeyEase.In:
                return u * u;
            case KeyEase.Up:
                return 1 - ((1 - u) * (1 - u));
        }

        return u * u * (3 - (2 * u));
    }

    /// <summary>A limit without a corner.</summary>
    public static float Soft(float value, float top) => top * MathF.Tanh(value / top);

    /// <summary>The same direction between -180 and 180 degrees.</summary>
    public static float Short(float degrees) => degrees - (360 * MathF.Floor((degrees + 180) / 360));
}
