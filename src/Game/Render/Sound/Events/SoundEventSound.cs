namespace Render;

public class SoundEventSound(SoundType soundType, string by, bool isVoice, float priority, Sound sound) : SoundEvent
{
    public SoundType soundType = soundType;
    public string by = by;
    public bool isVoice = isVoice;
    public float priority = priority;
    public Sound sound = sound;

    public override void Apply(SoundManager soundManager) => sound.Play(soundType, by, isVoice, priority, soundManager);
}
