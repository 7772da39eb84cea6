namespace Render;

public class SoundEventCancelAll : SoundEvent
{
    public override void Apply(SoundManager soundManager) => soundManager.CancelAllExceptMusic();
}
