namespace Engine.Rigs;

/// <summary>How a joint stands compared to its rest: degrees clockwise, offset, scale and opacity.</summary>
public struct Turn
{
    public static readonly Turn Rest = new() { ScaleX = 1, ScaleY = 1, Alpha = 1 };

    public float Degrees;
    public float X;
    public float Y;
    public float ScaleX;
    public float ScaleY;
    public float Alpha;

    /// <summary>Adds a share of how another turn differs from the rest.</summary>
    public void Add(in Turn other, float share)
    {
        Degrees += other.Degrees * share;
        X += other.X * share;
        Y += other.Y * share;
        ScaleX += (other.ScaleX - 1) * share;
        ScaleY += (other.ScaleY - 1) * share;
        Alpha += (other.Alpha - 1) * share;
    }
}
