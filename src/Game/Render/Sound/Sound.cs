namespace Render;

/// <summary>Which clips to play and how loud; built with the template that owns it and played many times.</summary>
public abstract class Sound
{
    public abstract void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager);

    public abstract float GetVolume();
}
