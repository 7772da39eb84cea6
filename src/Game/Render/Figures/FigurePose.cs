using Engine.Rigs;

namespace Render;

/// <summary>Which animation a unit shows, and at which time of it. Without one the view keeps its last pose.</summary>
public readonly record struct FigurePose(Animation? animation, float time, bool loop = false)
{
    /// <summary>As the figure is drawn, without an animation.</summary>
    public static readonly FigurePose setup = new(null, 0f) { isSetup = true };

    public bool isSetup { get; init; }

    /// <summary>For how long it has stood still at that time.</summary>
    public float stillTime { get; init; }

    /// <summary>A blow at somebody out of reach: what he strikes with leaves the figure.</summary>
    public bool isFar { get; init; }

    /// <summary>A blow shows on top of it.</summary>
    public bool flinches { get; init; } = true;
}
