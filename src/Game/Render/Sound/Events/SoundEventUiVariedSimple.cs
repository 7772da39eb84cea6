using Engine.Sound;

namespace Render;

public class SoundEventUiVariedSimple(AudioClip[] clips, float volume) : SoundEvent
{
    public AudioClip[] clips = clips;
    public float volume = volume;

    public override void Apply(SoundManager soundManager)
    {
        if (clips.Length > 0)
            soundManager.PlaySimple(SoundType.UI, "", false, 0f, volume, clips[GameMath.GetRandomInt(0, clips.Length, GameMath.RandType.NoSeed)]);
    }
}
