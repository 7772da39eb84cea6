using Engine.Sound;

namespace Render;

/// <summary>Loops until it is cancelled by its tag.</summary>
public class SoundLooped(AudioClip clip, float volume) : Sound
{
    public AudioClip clip = clip;
    public float volume = volume;

    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager) =>
        soundManager.PlayLoopedInfinite(type, by, priority, volume, clip, 0f);

    public override float GetVolume() => volume;
}
