namespace Engine.Sound;

public static class AudioListener
{
    /// <summary>Loudness of everything, 0 to 1.</summary>
    public static float Volume { get; set; } = 1f;
}
