namespace Render;

/// <summary>Starts by a clock of its own, which runs with the game's speed.</summary>
public class AudioSourceTimed : AudioSourceSimple
{
    public float time;
    public bool hasStarted;

    public override bool HasEnded() => hasStarted && !source.IsPlaying;

    protected void Start()
    {
        hasStarted = true;
        source.Play();
    }
}
