using Engine.Sound;

namespace Render;

public class SoundEventUiLooped(AudioClip clip, string by, float volume) : SoundEvent
{
    public AudioClip clip = clip;
    public float volume = volume;
    public string by = by;

    public override void Apply(SoundManager soundManager) =>
        soundManager.PlayLoopedInfinite(SoundType.UI, by, 0f, volume, clip, 0f);
}
