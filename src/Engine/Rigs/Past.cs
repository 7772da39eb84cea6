namespace Engine.Rigs;

/// <summary>What happened to a figure before and beside its animation. Times are seconds; the default is nothing.</summary>
public readonly record struct Past()
{
    /// <summary>An animation that was broken off when this one began; its pose fades out.</summary>
    public Animation? Left { get; init; }

    /// <summary>The time at which it was left.</summary>
    public float LeftTime { get; init; }

    /// <summary>Time since the last blow received: the figure flinches.</summary>
    public float HurtTime { get; init; } = float.NaN;

    /// <summary>Time for which the animation has stood still at one pose: a fallen hero breathes.</summary>
    public float StillTime { get; init; }
}
