namespace Render;

/// <summary>A sound at a moment of an attack; <c>time</c> is a fraction of the attack's active duration.</summary>
public class TimedSound
{
    public float time;
    public Sound sound;

    public TimedSound()
    {
    }

    public TimedSound(float time, Sound sound)
    {
        this.time = time;
        this.sound = sound;
    }
}
