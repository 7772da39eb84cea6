namespace Engine.Sound;

/// <summary>
/// Lets a run of the same event climb the scale that all sounds share; after a rest it starts again below. A run without
/// an end keeps climbing the upper half.
/// </summary>
internal sealed class Ladder(float lowest)
{
    private const double REST = 0.6;
    private const int HIGHEST = 7;
    private const int FALL = 4;

    private double lastPlay = double.NegativeInfinity;
    private int place;

    /// <summary>The next play's frequency factor.</summary>
    public float Climb(double time)
    {
        place = time - lastPlay > REST ? 0 : place < HIGHEST ? place + 1 : HIGHEST - FALL;
        lastPlay = time;
        return Scale.Step(lowest, place) / Scale.Step(lowest, 0);
    }
}
