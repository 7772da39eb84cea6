using SkiaSharp;

namespace Engine.Rigs;

/// <summary>A flat transform: x' = A x + C y + E, y' = B x + D y + F.</summary>
public struct Affine
{
    public static readonly Affine Identity = new() { A = 1, D = 1 };

    public float A;
    public float B;
    public float C;
    public float D;
    public float E;
    public float F;

    /// <summary>Degrees of its x axis, without the jump by half a turn when mirrored.</summary>
    public readonly float Degrees
    {
        get
        {
            float side = (A * D) - (B * C) < 0 ? -1 : 1;
            return MathF.Atan2(side * B, side * A) * (180 / MathF.PI);
        }
    }

    public static Affine Place(float x, float y, float degrees, float scaleX, float scaleY)
    {
        (float sin, float cos) = degrees == 0 ? (0, 1) : MathF.SinCos(degrees * (MathF.PI / 180));
        return new Affine { A = cos * scaleX, B = sin * scaleX, C = -sin * scaleY, D = cos * scaleY, E = x, F = y };
    }

    public static Affine operator *(in Affine a, in Affine b) => new()
    {
        A = (a.A * b.A) + (a.C * b.B),
        B = (a.B * b.A) + (a.D * b.B),
        C = (a.A * b.C) + (a.C * b.D),
        D = (a.B * b.C) + (a.D * b.D),
        E = (a.A * b.E) + (a.C * b.F) + a.E,
        F = (a.B * b.E) + (a.D * b.F) + a.F,
    };

    public readonly (float X, float Y) At(float x, float y) => ((A * x) + (C * y) + E, (B * x) + (D * y) + F);

    public readonly SKMatrix ToMatrix() => new(A, C, E, B, D, F, 0, 0, 1);
}
