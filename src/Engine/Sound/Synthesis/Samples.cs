namespace Engine.Sound;

/// <summary>Rendered sound: one or two channels of equal length.</summary>
internal sealed class Samples(short[] left, short[] right)
{
    /// <summary>Samples a second of everything in here; enough for all that a kitchen rings with.</summary>
    public const int RATE = 32000;

    public short[] Left { get; } = left;

    /// <summary>The same array as <see cref="Left"/> when there is one channel.</summary>
    public short[] Right { get; } = right;

    public int Count => Left.Length;

    /// <summary>Bytes in memory.</summary>
    public long Size => (Left.Length + (Right == Left ? 0 : Right.Length)) * sizeof(short);
}
