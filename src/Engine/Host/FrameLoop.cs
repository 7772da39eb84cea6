using Engine.Sound;

namespace Engine.Host;

/// <summary>One frame of a game without its drawing, the same with and without a window.</summary>
public static class FrameLoop
{
    /// <summary>Advances the clock, steps the game and resumes its tasks. <see cref="Input"/> is filled before.</summary>
    public static void Step(IGame game, float seconds)
    {
        Clock.Advance(seconds);
        Mixer.Advance(seconds);
        try
        {
            game.Step();
        }
        catch (Exception e)
        {
            Log.Error(e);
        }

        FrameTasks.Resume();
    }
}
