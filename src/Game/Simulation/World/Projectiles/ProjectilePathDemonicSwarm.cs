/*
 * Joins two straight legs and bends the second by a random height. Init rolls that height and
 * derives timeMult, so heightAddMax and linearDur must be set before it runs; a copy keeps the
 * roll until it is initialised again.
 */
namespace Simulation;

/// <summary>Darts out of the caster's side and then swings over or under to the target.</summary>
public class ProjectilePathDemonicSwarm : ProjectilePath
{
    public float linearDur = 0.15f;
    public float timeMult;
    public float heightAddMax;
    public float hadd;

    public override void Init(Vector3 posStart, Vector3 posEnd)
    {
        base.Init(posStart, posEnd);
        hadd = GameMath.GetRandomFloat(-heightAddMax, heightAddMax, GameMath.RandType.NoSeed);
        // Stretches the time left after the first leg to a full 0 to 1. With linearDur 0.15 it is
        // about 1.18, so a ratio of 0.575 gives a swing of 0.5.
        timeMult = 1f / (1f - linearDur);
    }

    public override Vector3 GetPos(float timeRatio)
    {
        var side = new Vector3(2f * posEnd.X, posStart.Y, posEnd.Z);
        if (timeRatio <= linearDur)
            return GameMath.Lerp(posStart, side, timeRatio);
        float swing = (timeRatio - linearDur) * timeMult;
        // The second leg begins where the first one stopped, linearDur of the way to side, so the
        // two meet without a jump.
        Vector3 pos = GameMath.Lerp(GameMath.Lerp(posStart, side, linearDur), posEnd, swing);
        pos.Y += hadd * GetArc(swing);
        return pos;
    }

    public override ProjectilePath GetCopy() => new ProjectilePathDemonicSwarm
    {
        posStart = posStart,
        posEnd = posEnd,
        linearDur = linearDur,
        timeMult = timeMult,
        heightAddMax = heightAddMax,
        hadd = hadd,
    };
}
