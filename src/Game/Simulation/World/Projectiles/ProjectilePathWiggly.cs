namespace Simulation;

/// <summary>Wanders off at first and still arrives; every throw wanders its own way.</summary>
public class ProjectilePathWiggly : ProjectilePath
{
    public List<float> xcs;
    public List<float> ycs;

    public override void Init(Vector3 posStart, Vector3 posEnd)
    {
        base.Init(posStart, posEnd);
        xcs =
        [
            GameMath.GetRandomFloat(-8f, -6f, GameMath.RandType.NoSeed),
            GameMath.GetRandomFloat(2f, 4f, GameMath.RandType.NoSeed),
        ];
        ycs = [GameMath.GetRandomFloat(1.5f, 2.5f, GameMath.RandType.NoSeed)];
    }

    public override Vector3 GetPos(float timeRatio)
    {
        float x = (1f - timeRatio) * Fold(xcs, timeRatio) + timeRatio;
        // It rises as high between two places of the same height.
        float rise = (1f - timeRatio) * Fold(ycs, timeRatio);
        return new Vector3(posStart.X + x * (posEnd.X - posStart.X), posStart.Y + rise + timeRatio * (posEnd.Y - posStart.Y), 0f);
    }

    public override ProjectilePath GetCopy() =>
        new ProjectilePathWiggly { posStart = posStart, posEnd = posEnd, xcs = xcs, ycs = ycs };

    private static float Fold(List<float> coefficients, float ratio)
    {
        float value = 0f;
        for (int i = 0; i < coefficients.Count; i++)
            value = (value + coefficients[i]) * ratio;
        return value;
    }
}
