namespace Engine.Sound;

/// <summary>Plays one clip at a time. A source that waits for its delay counts as playing.</summary>
public sealed class AudioSource
{
    private const float PITCH_CHANCE = 0.03f;
    private const float LOUDNESS_CHANCE = 0.2f;

    private Voice? voice;

    /// <summary>What the next play is to be heard of.</summary>
    public AudioClip? Clip { get; set; }

    public bool Loop
    {
        get;
        set
        {
            field = value;
            using (Mixer.Pause())
                voice?.IsLoop = value;
        }
    }

    public float Volume
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            using (Mixer.Pause())
                voice?.Volume = value;
        }
    } = 1f;

    /// <summary>Playback position in seconds.</summary>
    public float Time
    {
        get
        {
            using (Mixer.Pause())
                return (float)(voice?.Position ?? 0);
        }
        set
        {
            using (Mixer.Pause())
                voice?.Position = value;
        }
    }

    public bool IsPlaying
    {
        get
        {
            using (Mixer.Pause())
                return voice is { HasEnded: false };
        }
    }

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play() => PlayDelayed(0f);

    public void PlayDelayed(float seconds)
    {
        Stop();
        if (Clip?.Data is not { } sound)
            return;

        // No two taps on a pan sound the same.
        bool varies = !Loop && !sound.IsSteady;
        float step = sound.Ladder is { } ladder ? ladder.Climb(Mixer.Time + seconds) : varies ? sound.GetChance(PITCH_CHANCE) : 1f;
        float loudness = varies ? 1f - LOUDNESS_CHANCE * Random.Shared.NextSingle() : 1f;
        voice = new Voice(sound, step, loudness) { Delay = seconds, IsLoop = Loop, Volume = Volume };
        Mixer.Start(voice);
    }

    public void Stop()
    {
        using (Mixer.Pause())
            voice?.IsStopping = true;
        voice = null;
    }
}
