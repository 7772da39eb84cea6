namespace Ui;

/// <summary>A scene of steps that follow each other by themselves, each with a pose for every moment. A tap ends a step early.</summary>
/// <typeparam name="TStep">The steps, in their order.</typeparam>
public abstract class SteppedPanel<TStep> : VhoBehaviour where TStep : struct, Enum
{
    /// <summary>Takes taps on the whole screen.</summary>
    public GameButton gameButton;

    /// <summary>A tap came since the last frame.</summary>
    public bool pressed;

    public float timer, period;

    /// <summary>The present step still moves.</summary>
    public bool animating;

    private TStep _state;

    /// <summary>Setting it begins the step.</summary>
    public TStep state
    {
        get => _state;
        set
        {
            Enter(value);
            _state = value;
            timer = 0f;
            animating = true;
        }
    }

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => gameButton.onDown = () => pressed = true;

    protected abstract void Enter(TStep next);

    protected abstract TStep GetNext();

    /// <param name="t">From 0 to 1.</param>
    protected abstract void Pose(float t);

    protected void UpdateStep(float dt, bool canSkip = true)
    {
        if (!animating)
        {
            state = GetNext();
            return;
        }
        timer += dt;
        animating = timer < period && !(pressed && canSkip);
        Pose(animating ? timer / period : 1f);
    }
}
