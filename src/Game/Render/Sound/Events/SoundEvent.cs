namespace Render;

/// <summary>A request to the sound manager, queued by the model or a screen and applied once at the end of the frame.</summary>
public abstract class SoundEvent
{
    public abstract void Apply(SoundManager soundManager);
}
