namespace Simulation;

/// <summary>
/// The host's frame time, for drops that fly over a screen and must not follow the world's pace.
/// Without a host the length of the step stands in.
/// </summary>
public static class ScreenClock
{
    public static float? frameTime;

    public static float GetStep(float dt) => frameTime ?? dt;
}
