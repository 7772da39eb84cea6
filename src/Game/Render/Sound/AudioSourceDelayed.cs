namespace Render;

public class AudioSourceDelayed : AudioSourceTimed
{
    public float timePlay;

    public override void Update(float dt)
    {
        if (hasStarted)
            return;
        time += dt;
        if (timePlay <= time)
            Start();
    }
}
