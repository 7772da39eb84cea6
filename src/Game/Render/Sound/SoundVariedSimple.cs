using Engine.Sound;

namespace Render;

public class SoundVariedSimple(AudioClip[] clips, float volume) : SoundVaried
{
    public AudioClip[] clips = clips;
    public float volume = volume;

    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager) =>
        PlayVaried(type, by, isVoice, priority, clips, volume, soundManager);

    public override float GetVolume() => volume;
}
