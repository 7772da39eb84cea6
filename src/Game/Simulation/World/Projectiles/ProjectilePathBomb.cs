/*
 * Moves along the straight line from start to end and lifts it by an arc: the full heightAddMax
 * halfway, three quarters of it at a quarter of the flight.
 */
namespace Simulation;

/// <summary>A thrown arc.</summary>
public class ProjectilePathBomb : ProjectilePath
{
    public float heightAddMax;

    public override Vector3 GetPos(float timeRatio)
    {
        Vector3 pos = GameMath.Lerp(posStart, posEnd, timeRatio);
        pos.Y += heightAddMax * GetArc(timeRatio);
        return pos;
    }

    public override ProjectilePath GetCopy() =>
        new ProjectilePathBomb { posStart = posStart, posEnd = posEnd, heightAddMax = heightAddMax };
}
