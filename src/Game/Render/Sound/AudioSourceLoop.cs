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
        if (time < fadeInStart)
            return;
        if (time >= fadeOutEnd)
        {
            hasStarted = true;
            source.Stop();
            source.Loop = false;
            source.Volume = 1f;
            return;
        }

        source.Volume = time < fadeInEnd ? (time - fadeInStart) / (fadeInEnd - fadeInStart)
            : time < fadeOutStart ? 1f
            : (fadeOutEnd - time) / (fadeOutEnd - fadeOutStart);
        // After its volume: the mixer takes the first samples at once.
        if (!hasStarted)
            Start();
    }
}
