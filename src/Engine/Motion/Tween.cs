namespace Engine.Motion;

/// <summary>
/// Something that runs from start to end as <see cref="Tweens.Advance"/> moves time on. Single tweens begin by themselves,
/// a <see cref="Sequence"/> waits for <see cref="Play"/>. What is over can be rewound and played again.
/// </summary>
public abstract class Tween
{
    private float clock;
    private bool started;
    private int epoch;

    /// <summary>Length of one run, without delay.</summary>
    public float Duration { get; protected internal set; }

    /// <summary>Length of everything; endless loops have none.</summary>
    public float TotalDuration => Loops < 0 ? float.PositiveInfinity : StartDelay + Duration * Loops;

    /// <summary>Time since its start, delay and loops included.</summary>
    public float Elapsed => clock;

    public float TimeScale { get; set; } = 1f;

    public object? Target { get; internal set; }
    public object? Id { get; internal set; }
    public bool IsPlaying { get; private set; }

    /// <summary>Whether it has ended or was killed.</summary>
    public bool IsOver { get; private set; }

    internal float StartDelay { get; set; }
    internal int Loops { get; set; } = 1;
    internal bool BackAndForth { get; set; }
    internal bool Unscaled { get; set; }
    internal bool IsNested { get; set; }
    internal Action? Updated { get; set; }
    internal Action? Completed { get; set; }

    public void Play()
    {
        if (IsPlaying || IsOver || IsNested)
            return;
        IsPlaying = true;
        Tweens.List(this);
    }

    /// <summary>Stops it where it is; <see cref="Play"/> goes on.</summary>
    public void Pause() => IsPlaying = false;

    /// <summary>Back to the start values, without playing.</summary>
    public void Rewind()
    {
        IsPlaying = false;
        MoveTo(0, callbacks: false);
        IsOver = false;
    }

    public void Restart()
    {
        Rewind();
        Play();
    }

    /// <summary>Jumps to the end; endless loops end their present run.</summary>
    public void Complete(bool callbacks = true)
    {
        if (IsOver)
            return;
        if (Loops < 0)
            Loops = 1 + (int)(MathF.Max(0, clock - StartDelay) / MathF.Max(Duration, 1e-6f));
        MoveTo(TotalDuration, callbacks);
    }

    /// <summary>Stops it where it is, or at its end.</summary>
    public void Kill(bool complete = false)
    {
        if (IsOver)
            return;
        if (complete)
            Complete();
        epoch++;
        IsPlaying = false;
        IsOver = true;
    }

    internal void Advance(float dt) => MoveTo(clock + dt * TimeScale, callbacks: true);

    internal void MoveTo(float time, bool callbacks)
    {
        // A callback may move, rewind or kill the tween that is calling it: then this move is out of date.
        int mine = ++epoch;
        float total = TotalDuration;
        time = Math.Clamp(time, 0, total);
        float before = clock;
        clock = time;
        if (!started)
        {
            if (time < StartDelay || (time == 0 && total > 0))
                return;
            started = true;
            Begin();
        }
        Run(MathF.Max(0, before - StartDelay), MathF.Max(0, time - StartDelay), callbacks);
        if (epoch != mine)
            return;
        if (callbacks)
            Updated?.Invoke();
        if (epoch != mine)
            return;
        bool ends = time >= total && !IsOver;
        IsOver = time >= total;
        if (!ends)
            return;
        IsPlaying = false;
        if (callbacks)
            Completed?.Invoke();
    }

    /// <summary>Changes with every move, also those that callbacks cause.</summary>
    protected int Epoch => epoch;

    /// <summary>Remembers the start values.</summary>
    protected virtual void Begin() { }

    /// <summary>Shows one run at a time between 0 and <see cref="Duration"/>, coming from another.</summary>
    protected abstract void Show(float from, float to, bool callbacks);

    private void Run(float from, float to, bool callbacks)
    {
        int mine = epoch;
        int run = RunAt(from);
        for (int last = RunAt(to); run < last && epoch == mine; run++)
        {
            Show(Within(from, run), Within((run + 1) * Duration, run), callbacks);
            if (!BackAndForth && epoch == mine)
                Show(Duration, 0, callbacks: false);
            from = (run + 1) * Duration;
        }
        if (epoch == mine)
            Show(RunAt(to) < run ? Duration : Within(from, run), Within(to, RunAt(to)), callbacks);
    }

    private int RunAt(float time) => Loops == 1 || Duration <= 0 ? 0 : Math.Clamp((int)(time / Duration), 0, Loops < 0 ? int.MaxValue : Loops - 1);

    private float Within(float time, int run)
    {
        float within = Math.Clamp(time - run * Duration, 0, Duration);
        return BackAndForth && run % 2 == 1 ? Duration - within : within;
    }
}
