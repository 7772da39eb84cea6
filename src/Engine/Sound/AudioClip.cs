namespace Engine.Sound;

/// <summary>A sound that can be played; known by its name until its samples are rendered.</summary>
public sealed class AudioClip(string name)
{
    public string Name { get; } = name;

    /// <summary>Seconds; 0 while the samples are not there.</summary>
    public float Length { get; internal set; }
}
