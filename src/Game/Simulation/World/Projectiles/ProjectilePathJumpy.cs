/*
 * Covers ground along a quarter sine wave, quick at first and slowing toward the end, and adds
 * jumpCount hops on top. At half the time about 71 percent of the way is done.
 */
namespace Simulation;

/// <summary>Bounces along the ground, each bounce lower than the one before.</summary>
public class ProjectilePathJumpy : ProjectilePath
{
    public float heightAddMax;
    public int jumpCount;
    public bool dontJumpFirst;

    public override Vector3 GetPos(float timeRatio)
    {
        Vector3 pos = GameMath.Lerp(posStart, posEnd, GameMath.Sin(timeRatio * MathF.PI / 2f));
        pos.Y += GetJumpHeight(timeRatio);
        return pos;
    }

    private float GetJumpHeight(float timeRatio)
    {
        int jump = GameMath.FloorToInt(jumpCount * timeRatio);
        if (jump == 0 && dontJumpFirst)
            return 0f;
        // With 3 jumps and a ratio of 0.5 the product is 1.5: the second hop is at its peak, and
        // dividing by 2 makes it half of heightAddMax.
        return heightAddMax * MathF.Abs(GameMath.Sin(jumpCount * timeRatio * MathF.PI)) / (jump + 1);
    }

    public override ProjectilePath GetCopy() => new ProjectilePathJumpy
    {
        posStart = posStart,
        posEnd = posEnd,
        heightAddMax = heightAddMax,
        jumpCount = jumpCount,
        dontJumpFirst = dontJumpFirst,
    };
}
