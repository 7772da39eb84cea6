using Engine.Sound;

namespace Render;

public class SoundEventUiVoiceSimple(AudioClip clip, string heroId, float volume) : SoundEvent
{
    public AudioClip clip = clip;
    public string heroId = heroId;
    public float volume = volume;

    public override void Apply(SoundManager soundManager) =>
        soundManager.PlaySimple(SoundType.UI, heroId, true, 0f, volume, clip);
}
