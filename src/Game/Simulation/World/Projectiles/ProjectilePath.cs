namespace Simulation;

/// <summary>Where a shot is at a share of its flight: 0 at the start, 1 at the end.</summary>
public abstract class ProjectilePath
{
    public Vector3 posStart;
    public Vector3 posEnd;

    public virtual void Init(Vector3 posStart, Vector3 posEnd)
    {
        this.posStart = posStart;
        this.posEnd = posEnd;
    }

    public abstract Vector3 GetPos(float timeRatio);

    /// <summary>The direction of flight, not normalised.</summary>
    public virtual Vector3 GetDir(float timeRatio) => GetPos(timeRatio + 0.01f) - GetPos(timeRatio - 0.01f);

    public abstract ProjectilePath GetCopy();

    /// <summary>1 in the middle, 0 at both ends.</summary>
    protected static float GetArc(float ratio)
    {
        float side = 2f * ratio - 1f;
        return 1f - side * side;
    }
}
