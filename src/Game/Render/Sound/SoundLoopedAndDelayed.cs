using Engine.Sound;

namespace Render;

/// <summary>Nothing plays it.</summary>
public class SoundLoopedAndDelayed(AudioClip clip, float delay, float volume) : Sound
{
    public AudioClip clip = clip;
    public float delay = delay;
    public float volume = volume;

    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager) =>
        soundManager.PlayDelayedLoopedInfinite(type, by, priority, volume, clip, 0f, delay);

    public override float GetVolume() => volume;
}
