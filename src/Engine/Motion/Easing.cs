namespace Engine.Motion;

/// <summary>
/// Penner's equations: t is the time so far, b the start value, c the change, d the duration. They rest at their end:
/// after a slow frame t may lie far behind it, where the curves run off to the thousands.
/// <see cref="At"/> gives the same curves from 0 to 1.
/// </summary>
public static class Easing
{
    public const float OVERSHOOT = 1.70158f;

    public static float Linear(float t, float b, float c, float d) => b + c * Part(t, d);

    public static float SineEaseIn(float t, float b, float c, float d) => b + c * At(Ease.InSine, Part(t, d));
    public static float SineEaseOut(float t, float b, float c, float d) => b + c * At(Ease.OutSine, Part(t, d));
    public static float SineEaseInOut(float t, float b, float c, float d) => b + c * At(Ease.InOutSine, Part(t, d));

    public static float QuadEaseIn(float t, float b, float c, float d) => b + c * At(Ease.InQuad, Part(t, d));
    public static float QuadEaseOut(float t, float b, float c, float d) => b + c * At(Ease.OutQuad, Part(t, d));
    public static float QuadEaseInOut(float t, float b, float c, float d) => b + c * At(Ease.InOutQuad, Part(t, d));

    public static float CubicEaseIn(float t, float b, float c, float d) => b + c * At(Ease.InCubic, Part(t, d));
    public static float CubicEaseOut(float t, float b, float c, float d) => b + c * At(Ease.OutCubic, Part(t, d));
    public static float CubicEaseInOut(float t, float b, float c, float d) => b + c * At(Ease.InOutCubic, Part(t, d));

    public static float QuartEaseIn(float t, float b, float c, float d) => b + c * At(Ease.InQuart, Part(t, d));
    public static float QuartEaseOut(float t, float b, float c, float d) => b + c * At(Ease.OutQuart, Part(t, d));
    public static float QuartEaseInOut(float t, float b, float c, float d) => b + c * At(Ease.InOutQuart, Part(t, d));

    public static float QuintEaseIn(float t, float b, float c, float d) => b + c * At(Ease.InQuint, Part(t, d));
    public static float QuintEaseOut(float t, float b, float c, float d) => b + c * At(Ease.OutQuint, Part(t, d));
    public static float QuintEaseInOut(float t, float b, float c, float d) => b + c * At(Ease.InOutQuint, Part(t, d));

    public static float ExpoEaseIn(float t, float b, float c, float d) => b + c * At(Ease.InExpo, Part(t, d));
    public static float ExpoEaseOut(float t, float b, float c, float d) => b + c * At(Ease.OutExpo, Part(t, d));
    public static float ExpoEaseInOut(float t, float b, float c, float d) => b + c * At(Ease.InOutExpo, Part(t, d));

    public static float CircEaseIn(float t, float b, float c, float d) => b + c * At(Ease.InCirc, Part(t, d));
    public static float CircEaseOut(float t, float b, float c, float d) => b + c * At(Ease.OutCirc, Part(t, d));
    public static float CircEaseInOut(float t, float b, float c, float d) => b + c * At(Ease.InOutCirc, Part(t, d));

    public static float BackEaseIn(float t, float b, float c, float d) => b + c * At(Ease.InBack, Part(t, d));
    public static float BackEaseOut(float t, float b, float c, float d) => b + c * At(Ease.OutBack, Part(t, d));
    public static float BackEaseInOut(float t, float b, float c, float d) => b + c * At(Ease.InOutBack, Part(t, d));

    public static float ElasticEaseIn(float t, float b, float c, float d) => b + c * At(Ease.InElastic, Part(t, d));
    public static float ElasticEaseOut(float t, float b, float c, float d) => b + c * At(Ease.OutElastic, Part(t, d));
    public static float ElasticEaseInOut(float t, float b, float c, float d) => b + c * At(Ease.InOutElastic, Part(t, d));

    public static float BounceEaseIn(float t, float b, float c, float d) => b + c * At(Ease.InBounce, Part(t, d));
    public static float BounceEaseOut(float t, float b, float c, float d) => b + c * At(Ease.OutBounce, Part(t, d));
    public static float BounceEaseInOut(float t, float b, float c, float d) => b + c * At(Ease.InOutBounce, Part(t, d));

    /// <summary>
    /// The curve's value at a progress from 0 to 1. <paramref name="p1"/>: overshoot, amplitude or number of flashes;
    /// <paramref name="p2"/>: period of Elastic, as a share of the duration.
    /// </summary>
    public static float At(Ease ease, float t, float? p1 = null, float? p2 = null)
    {
        switch (ease)
        {
            case Ease.Linear: return t;
            case Ease.InFlash or Ease.OutFlash or Ease.Flash: return Flash(ease, t, p1 ?? 6);
        }
        // All others come in threes: in, out, in and out.
        int kind = ((int)ease - 1) / 3;
        return (((int)ease - 1) % 3) switch
        {
            0 => In(kind, t, p1, p2),
            1 => Out(kind, t, p1, p2),
            _ when kind == BACK => InOut(kind, t, (p1 ?? OVERSHOOT) * 1.525f, p2),
            _ when kind == ELASTIC => InOut(kind, t, p1, p2 ?? 0.45f),
            _ => InOut(kind, t, p1, p2),
        };
    }

    private static float Part(float t, float d) => t < d ? MathF.Max(t / d, 0f) : 1f;

    private const int BACK = 7;
    private const int ELASTIC = 8;

    private static float InOut(int kind, float t, float? p1, float? p2) =>
        t < 0.5f ? In(kind, t * 2, p1, p2) / 2 : 0.5f + Out(kind, t * 2 - 1, p1, p2) / 2;

    private static float Out(int kind, float t, float? p1, float? p2) =>
        kind == ELASTIC ? 1 + Swing(t, -10 * t, p1, p2) : 1 - In(kind, 1 - t, p1, p2);

    private static float In(int kind, float t, float? p1, float? p2)
    {
        switch (kind)
        {
            case 0: return 1 - MathF.Cos(t * (MathF.PI / 2));
            case 1: return t * t;
            case 2: return t * t * t;
            case 3: return t * t * t * t;
            case 4: return t * t * t * t * t;
            case 5: return t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, 10 * (t - 1));
            case 6: return 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t));
            case BACK:
                float s = p1 ?? OVERSHOOT;
                return t * t * ((s + 1) * t - s);
            case ELASTIC: return -Swing(t - 1, 10 * (t - 1), p1, p2);
            default: return 1 - BounceOut(1 - t);
        }
    }

    // At 0 it is -1, whatever the amplitude: there the swing begins or ends.
    private static float Swing(float t, float halvings, float? amplitude, float? period)
    {
        float strength = MathF.Max(1, amplitude ?? 1);
        float turns = t / (period ?? 0.3f) * MathF.Tau;
        return halvings <= -10 ? 0 : strength * MathF.Pow(2, halvings) * MathF.Sin(turns - MathF.Asin(1 / strength));
    }

    private static float BounceOut(float t)
    {
        const float K = 7.5625f;
        const float D = 2.75f;
        return t switch
        {
            < 1 / D => K * t * t,
            < 2 / D => K * (t -= 1.5f / D) * t + 0.75f,
            < 2.5f / D => K * (t -= 2.25f / D) * t + 0.9375f,
            _ => K * (t -= 2.625f / D) * t + 0.984375f,
        };
    }

    // Back and forth between start and end; an even count ends at the start, an odd one at the end.
    private static float Flash(Ease ease, float t, float count)
    {
        float place = Math.Clamp(t, 0, 1) * count % 2;
        float wave = place > 1 ? 2 - place : place;
        if (t >= 1)
            return count % 2;
        return wave * (ease == Ease.InFlash ? t : ease == Ease.OutFlash ? 1 - t : 1);
    }
}
