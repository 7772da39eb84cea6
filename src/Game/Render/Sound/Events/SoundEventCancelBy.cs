namespace Render;

/// <summary>Stops every sound whose tag begins with <c>by</c>.</summary>
public class SoundEventCancelBy(string by) : SoundEvent
{
    public string by = by;

    public override void Apply(SoundManager soundManager) => soundManager.CancelBy(by);
}
