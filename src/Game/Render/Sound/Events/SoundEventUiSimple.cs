using Engine.Sound;

namespace Render;

public class SoundEventUiSimple(AudioClip clip, float volume) : SoundEvent
{
    public AudioClip clip = clip;
    public float volume = volume;

    public override void Apply(SoundManager soundManager) =>
        soundManager.PlaySimple(SoundType.UI, "", false, 0f, volume, clip);
}
