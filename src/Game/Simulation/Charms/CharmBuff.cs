namespace Simulation;

/// <summary>A charm at work in a rift: charges from the world's events and fires when full.</summary>
public abstract partial class CharmBuff
{
    public const float MAX_PROGRESS_WHILE_ACTIVE = 0.99f;
    private const float MAX_PROGRESS = 1.99f;

    public World world;
    public CharmEffectData charmData;
    public CharmTrigger trigger;

    /// <summary>What one counted event adds to <see cref="progress"/>.</summary>
    public float pic;

    /// <summary>Fires at 1.</summary>
    public float progress;

    public CharmBuffState state;
    public float durActive = 2f;
    public float stateTime;

    public void Update(float dt)
    {
        stateTime += dt;
        if (state == CharmBuffState.INACTIVE && progress >= 1f)
            SetState(CharmBuffState.READY);
        if (state == CharmBuffState.READY)
        {
            if (TryActivating())
            {
                SetState(CharmBuffState.ACTIVE);
                progress -= 1f;
                world.OnAnyCharmTriggered(this);
                PlaySound(new SoundSimple(SoundArchieve.inst.charmTriggered, 1f));
            }
        }
        else if (state == CharmBuffState.ACTIVE && stateTime >= durActive)
        {
            SetState(CharmBuffState.INACTIVE);
        }

        if (trigger == CharmTrigger.RIFT_SECONDS)
            AddProgress(pic * dt);
        OnUpdate(dt);
    }

    private void SetState(CharmBuffState state)
    {
        this.state = state;
        stateTime = 0f;
    }

    /// <summary>Fires, or answers false to be asked again in the next step.</summary>
    protected abstract bool TryActivating();

    /// <summary>Every step, also the one in which the charm fired.</summary>
    protected virtual void OnUpdate(float dt)
    {
    }

    /// <summary>A waiting charm may save up almost a second charge, a working one not even the first.</summary>
    public void AddProgress(float dp) =>
        progress = Math.Min(progress + dp, state == CharmBuffState.ACTIVE ? MAX_PROGRESS_WHILE_ACTIVE : MAX_PROGRESS);

    public float GetProgress() => progress;

    /// <summary>How much of the time in which it shows that it fired is over.</summary>
    public float GetActivationStateRate() => GameMath.Clamp(stateTime / durActive, 0f, 1f);
}
