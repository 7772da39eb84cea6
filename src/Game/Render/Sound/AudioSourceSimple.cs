using Engine.Sound;

namespace Render;

/// <summary>A sound that plays now, with the source that plays it.</summary>
public class AudioSourceSimple
{
    public AudioSource source;
    public SoundType type;

    /// <summary>Who makes the sound, so that it can be stopped by that name.</summary>
    public string by;

    public bool isVoice;
    public float priority;
    public float individualVolumeFactor;

    public virtual void Update(float dt)
    {
    }

    public virtual bool HasEnded() => !source.IsPlaying;

    public void Cancel() => source.Stop();
}
