using Engine.Sound;

namespace Render;

public class SoundEventUiVariedVoiceSimple(AudioClip[] clips, string heroId, float volume) : SoundEvent
{
    public AudioClip[] clips = clips;
    public string heroId = heroId;
    public float volume = volume;

    public override void Apply(SoundManager soundManager)
    {
        if (clips.Length > 0)
            soundManager.PlaySimple(SoundType.UI, heroId, true, 0f, volume, clips[GameMath.GetRandomInt(0, clips.Length, GameMath.RandType.NoSeed)]);
    }
}
