namespace Simulation;

public class ProjectilePathLinear : ProjectilePath
{
    public override Vector3 GetPos(float timeRatio) => GameMath.Lerp(posStart, posEnd, timeRatio);

    public override Vector3 GetDir(float timeRatio) => posEnd - posStart;

    public override ProjectilePath GetCopy() => new ProjectilePathLinear { posStart = posStart, posEnd = posEnd };
}
