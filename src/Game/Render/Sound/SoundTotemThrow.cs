using Engine.Sound;

namespace Render;

public class SoundTotemThrow(float volume) : SoundVaried
{
    public float volume = volume;

    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager)
    {
        AudioClip[] clips = soundManager.totemThrows;
        soundManager.PlaySimple(type, by, isVoice, priority, volume, clips[GetClipIndex(clips.Length)]);
    }

    public override float GetVolume() => volume;
}
