namespace Engine.Rigs;

/// <summary>One named movement of a figure. It has no clock: a figure is posed at a time of it.</summary>
public sealed class Animation
{
    public const float FRAMES_PER_SECOND = 30;

    internal Animation(string name, float length) => (Name, Length) = (name, length);

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Duration => Length / FRAMES_PER_SECOND;

    /// <summary>The moment of the blow or shot in seconds; not a number if there is none.</summary>
    public float HitTime => Hit / FRAMES_PER_SECOND;

    /// <summary>Frames, thirty a second; so are all times below.</summary>
    internal float Length { get; }
    internal bool Loop { get; init; }
    internal float Hit { get; init; } = float.NaN;

    /// <summary>The animation before this one, so that what is late carries on.</summary>
    internal Animation? After { get; set; }

    internal Key[] Keys { get; init; } = [];
    internal Span[] Spans { get; init; } = [];
    internal Shake[] Shakes { get; init; } = [];
    internal Spin Spinning { get; init; }
    internal Swing Trail { get; init; }

    /// <summary>Trails that were drawn already.</summary>
    internal Trail?[]? Trails { get; set; }

    /// <summary>Where the blow lands, once it was asked for.</summary>
    internal SkiaSharp.SKPoint? Reach { get; set; }

    /// <summary>A pose and the way to it. Turns are by joint; holds belong to the way from here to the next key.</summary>
    internal sealed record Key(float Frame, KeyEase Ease, Turn[] Turns, ulong Swap, ulong Show, ulong Hide, Hold[] Holds);

    /// <summary>A hand that keeps a point of another joint, from a first to a second place, with how firm it is at either end.</summary>
    internal readonly record struct Hold(int Hand, int On, float X0, float Y0, float Degrees0, float X1, float Y1, float Degrees1, float Firm0, float Firm1);

    /// <summary>Parts that are shown, hidden or swapped in for a while.</summary>
    internal readonly record struct Span(float From, float To, SpanKind Kind, int Joint);

    /// <summary>A joint that trembles more and more.</summary>
    internal readonly record struct Shake(float From, float To, int Joint, float Degrees);

    /// <summary>Turns about the figure's upright axis.</summary>
    internal readonly record struct Spin(float From, float To, float Turns, KeyEase Ease);

    /// <summary>When the weapon leaves a trail, and how many frames long.</summary>
    internal readonly record struct Swing(float From, float To, float Frames);

    internal enum SpanKind : byte
    {
        Show,
        Hide,
        Swap,
    }
}
