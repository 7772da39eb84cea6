namespace Engine.Sound;

/// <summary>A sound that can be played, known by its name. Its samples are made when it is first played.</summary>
public sealed class AudioClip(string name)
{
    private SoundData? data;

    public string Name { get; } = name;

    /// <summary>Seconds; 0 while there is no such sound.</summary>
    public float Length => Data?.Length ?? 0f;

    /// <summary>Makes the samples in the background, so that the first play is in time.</summary>
    public void Prepare() => Data?.Request();

    internal SoundData? Data => data ??= Sounds.Find(Name);
}
