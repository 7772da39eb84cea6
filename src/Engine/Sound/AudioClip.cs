namespace Engine.Sound;

/// <summary>A sound that can be played. Found by name; its samples are made in the background.</summary>
public sealed class AudioClip
{
    public string Name { get; }

    /// <summary>Length in seconds, known before the samples are.</summary>
    public float Length { get; internal set; }

    public AudioClip(string name) => Name = name;
}
