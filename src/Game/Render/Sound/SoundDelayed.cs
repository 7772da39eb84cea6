using Engine.Sound;

namespace Render;

/// <summary>Plays once after a delay, never as a voice.</summary>
public class SoundDelayed(float delayTime, AudioClip clip, float volume) : Sound
{
    public AudioClip clip = clip;
    public float volume = volume;
    public float delayTime = delayTime;

    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager) =>
        soundManager.PlayDelayed(type, by, priority, volume, clip, delayTime);

    public override float GetVolume() => volume;
}
