namespace Simulation;

/// <summary>A charm that lets go of several things one after the other, as long as it is active.</summary>
public abstract class CharmBuffBurst(int count, float delay) : CharmBuff
{
    private int numEmitted;
    private float timer;

    protected override bool TryActivating()
    {
        numEmitted = 0;
        timer = 0f;
        return true;
    }

    protected override void OnUpdate(float dt)
    {
        if (state != CharmBuffState.ACTIVE || numEmitted >= count)
            return;
        timer += dt;
        if (timer >= delay)
        {
            timer = 0f;
            numEmitted++;
            Emit();
        }
    }

    /// <summary>One of them; it is lost when it finds no target.</summary>
    protected abstract void Emit();

    protected void Stop() => numEmitted = count;
}
