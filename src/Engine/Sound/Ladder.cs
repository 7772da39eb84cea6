namespace Engine.Sound;

/// <summary>Lets a run of the same event climb the scale that all sounds share; after a rest it starts again below.</summary>
internal sealed class Ladder(float lowest)
{
    private const double REST = 0.6;
    private const int HIGHEST = 10;

    private double lastPlay = double.NegativeInfinity;
    private int place;

    /// <summary>The next play's frequency factor.</summary>
    public float Climb(double time)
    {
        place = time - lastPlay > REST ? 0 : Math.Min(place + 1, HIGHEST);
        lastPlay = time;
        return Scale.Step(lowest, place) / Scale.Step(lowest, 0);
    }
}
