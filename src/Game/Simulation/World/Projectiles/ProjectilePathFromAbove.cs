namespace Simulation;

/// <summary>Falls straight down onto its end point, whatever the start.</summary>
public class ProjectilePathFromAbove : ProjectilePath
{
    /// <summary>How far above the end point the fall begins.</summary>
    public float speedVertical;

    public override Vector3 GetPos(float timeRatio) => posEnd with { Y = posEnd.Y + (1f - timeRatio) * speedVertical };

    public override Vector3 GetDir(float timeRatio) => new(0f, -1f, 0f);

    public override ProjectilePath GetCopy() =>
        new ProjectilePathFromAbove { posStart = posStart, posEnd = posEnd, speedVertical = speedVertical };
}
