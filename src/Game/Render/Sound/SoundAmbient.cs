namespace Render;

/// <summary>Nothing plays it.</summary>
public class SoundAmbient(float volume) : Sound
{
    public int ambientIndex;
    public float volume = volume;

    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager)
    {
        if (ambientIndex is < 0 or > 2)
            throw new NotImplementedException();
        soundManager.PlayLoopedInfinite(type, by, priority, volume, soundManager.ambientForest, 0f);
    }

    public override float GetVolume() => volume;
}
