using Engine.Sound;

namespace Render;

/// <summary>Has several clips; attackers set the variation to their hit count, so that hits walk through them in order.</summary>
public abstract class SoundVaried : Sound
{
    public int variation = -1;

    public void SetVariation(int variation) => this.variation = variation;

    public void SetRandom() => variation = -1;

    public bool IsRandom() => variation < 0;

    public int GetClipIndex(int numClips) =>
        variation < 0 ? GameMath.GetRandomInt(0, numClips, GameMath.RandType.NoSeed) : variation % numClips;

    protected void PlayVaried(SoundType type, string by, bool isVoice, float priority, AudioClip[] clips, float volume, SoundManager soundManager)
    {
        if (clips.Length > 0)
            soundManager.PlaySimple(type, by, isVoice, priority, volume, clips[GetClipIndex(clips.Length)]);
    }
}
