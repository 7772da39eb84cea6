namespace Simulation;

/// <summary>The numbers of one regular kind of effect.</summary>
/// <param name="Weight">In the draw of a new artifact's effects.</param>
/// <param name="MinQuality">The least quality with which it can be drawn.</param>
/// <param name="AmountMin">A new artifact gets only more than this.</param>
/// <param name="AmountMax">At a quality of <see cref="Artifact.OLDER_ARTIFACT_MAX"/>.</param>
/// <param name="Cap">The most that all artifacts may hold together.</param>
public sealed record ArtifactEffectRow(
    ArtifactEffectType Type,
    ArtifactEffectCategory Category,
    int Level,
    string KeyWord,
    float Weight,
    double MinQuality,
    double AmountMin,
    double AmountMax,
    double Cap)
{
    /// <summary>Amounts are whole multiples of one part in this many.</summary>
    public float Steps { get; init; } = 1000f;

    /// <summary>Where it is set, amounts grow with quality at this price each, whatever the highest amount is.</summary>
    public double QualityPerAmount { get; init; }

    /// <summary>For amounts that are stored wider than they are rounded.</summary>
    public bool RoundsInSinglePrecision { get; init; }

    /// <summary>The amount is taken off something, and shown so.</summary>
    public bool IsReduction { get; init; }

    /// <summary>The amount is in seconds.</summary>
    public bool IsTime { get; init; }
}
