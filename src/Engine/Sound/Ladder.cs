namespace Engine.Sound;

/// <summary>Lets a run of the same event climb the scale that all sounds share; after a rest it starts again below.</summary>
internal sealed class Ladder
{
    private const double REST = 0.6;

    private static readonly int[] semitones = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21, 24];

    private double lastPlay = double.NegativeInfinity;
    private int place;

    /// <summary>The next play's frequency factor.</summary>
    public float Climb(double time)
    {
        place = time - lastPlay > REST ? 0 : Math.Min(place + 1, semitones.Length - 1);
        lastPlay = time;
        return MathF.Pow(2f, semitones[place] / 12f);
    }
}
