namespace Engine.Rigs;

/// <summary>How a pose is reached.</summary>
internal enum Ease : byte
{
    /// <summary>Evenly: holds.</summary>
    Linear,

    /// <summary>Soft on both sides.</summary>
    InOut,

    /// <summary>Leaves soon, arrives softly: wind-ups.</summary>
    Out,

    /// <summary>Arrives at full speed: blows, falls.</summary>
    In,

    /// <summary>Leaves at full speed: jumps, recoils.</summary>
    Up,
}

internal static class Easing
{
    public static float Of(this Ease ease, float u)
    {
        switch (ease)
        {
            case Ease.Linear:
                return u;
            case Ease.Out:
                u = MathF.Pow(u, 0.7f);
                break;
            case Ease.In:
                return u * u;
            case Ease.Up:
                return 1 - ((1 - u) * (1 - u));
        }

        return u * u * (3 - (2 * u));
    }

    /// <summary>A limit without a corner.</summary>
    public static float Soft(float value, float top) => top * MathF.Tanh(value / top);

    /// <summary>The same direction between -180 and 180 degrees.</summary>
    public static float Short(float degrees) => degrees - (360 * MathF.Floor((degrees + 180) / 360));
}
