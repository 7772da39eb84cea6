namespace Engine.Host;

/// <summary>
/// Tells the game when the player leaves and comes back. A hidden window is a loss of focus. A sleep of the
/// computer shows only as a gap between two frames, in the wall clock alone: frame clocks may stand still.
/// </summary>
internal sealed class Lifecycle(IGame game)
{
    private static readonly TimeSpan longestFrame = TimeSpan.FromSeconds(30);

    private bool isFocused = true;
    private DateTime lastFrame = DateTime.MaxValue;

    /// <summary>Call before each step. True when the computer slept since the last one.</summary>
    public bool Advance(bool isShown, DateTime utcNow)
    {
        SetFocus(isShown);
        bool hasSlept = utcNow - lastFrame > longestFrame;
        lastFrame = utcNow;
        if (hasSlept)
        {
            SetFocus(false);
            Log.Guard(() => game.Pause(true));
            Log.Guard(() => game.Pause(false));
            SetFocus(true);
        }

        return hasSlept;
    }

    private void SetFocus(bool value)
    {
        if (value == isFocused)
            return;
        isFocused = value;
        Log.Guard(() => game.Focus(value));
    }
}
