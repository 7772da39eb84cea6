namespace Engine.Particles;

/// <summary>A value somewhere between two others, both included.</summary>
public readonly record struct Between(float Min, float Max)
{
    public float Pick() => Min + (Max - Min) * Random.Shared.NextSingle();

    public static implicit operator Between(float value) => new(value, value);
    public static implicit operator Between((float Min, float Max) range) => new(range.Min, range.Max);
}
