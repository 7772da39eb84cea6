using Engine.Sound;

namespace Render;

public class SoundSimple(AudioClip clip, float volume) : Sound
{
    public AudioClip clip = clip;
    public float volume = volume;

    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager) =>
        soundManager.PlaySimple(type, by, isVoice, priority, volume, clip);

    public override float GetVolume() => volume;
}
