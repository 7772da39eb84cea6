namespace Tests;

/// <summary>Every draw falls in the middle: no spread of damage, and only what is likelier than not happens.</summary>
internal sealed class Unbiased : Random
{
    public override float NextSingle() => 0.5f;

    public override double NextDouble() => 0.5;

    public override int Next(int minValue, int maxValue) => minValue;
}
