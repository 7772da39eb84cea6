namespace Render;

/// <summary>Loops between a fade in and a fade out. The fades alone set its volume once it plays.</summary>
public class AudioSourceLoop : AudioSourceTimed
{
    public float fadeInStart;
    public float fadeInEnd;
    public float fadeOutStart;
    public float fadeOutEnd;

    public override void Update(float dt)
    {
        time += dt;
        if (!hasStarted && time >= fadeInStart)
            Start();
        if (time < fadeInStart)
            return;
        if (time < fadeInEnd)
        {
            source.Volume = (time - fadeInStart) / (fadeInEnd - fadeInStart);
        }
        else if (time < fadeOutStart)
        {
            source.Volume = 1f;
        }
        else if (time < fadeOutEnd)
        {
            source.Volume = (fadeOutEnd - time) / (fadeOutEnd - fadeOutStart);
        }
        else
        {
            source.Volume = 1f;
            source.Loop = false;
            source.Stop();
        }
    }
}
