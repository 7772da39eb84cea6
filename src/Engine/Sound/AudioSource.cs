namespace Engine.Sound;

/// <summary>Plays one clip at a time. A source that waits for its delay counts as playing.</summary>
public sealed class AudioSource
{
    public AudioClip? Clip { get; set; }

    public bool Loop { get; set; }

    public float Volume { get; set; } = 1f;

    /// <summary>Frequency factor of the next play: 1 is the clip's own pitch.</summary>
    public float Pitch { get; set; } = 1f;

    /// <summary>Playback position in seconds.</summary>
    public float Time { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play() => IsPlaying = Clip != null;

    public void PlayDelayed(float seconds) => IsPlaying = Clip != null;

    public void Stop() => IsPlaying = false;
}
