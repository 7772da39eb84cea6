namespace Engine.Motion;

/// <summary>
/// Tweens, pauses and callbacks on one time line. It waits for its start:
/// <c>new Sequence().Append(a).Join(b).Wait(0.2f).Call(Done).Start()</c>.
/// </summary>
public sealed class Sequence : Tween
{
    private record struct Step(float Start, Tween? Tween, Action? Callback, bool Done = false);

    private readonly List<Step> steps = [];
    private float joinAt;

    /// <summary>Starts the tween when everything so far has ended.</summary>
    public Sequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Starts the tween together with what was added before it.</summary>
    public Sequence Join(Tween tween) => Insert(joinAt, tween);

    /// <summary>Starts the tween at a time of the sequence.</summary>
    public Sequence Insert(float time, Tween tween)
    {
        if (tween.TotalDuration == float.PositiveInfinity)
            throw new ArgumentException("An endless tween cannot be part of a sequence.");
        tween.Pause();
        tween.IsNested = true;
        joinAt = time;
        Put(new Step(time, tween, null));
        Duration = MathF.Max(Duration, time + tween.TotalDuration);
        return this;
    }

    /// <summary>Waits at the end of what was added so far.</summary>
    public Sequence Wait(float seconds)
    {
        joinAt = Duration;
        Duration += seconds;
        return this;
    }

    /// <summary>Calls at the end of what was added so far.</summary>
    public Sequence Call(Action callback) => Call(Duration, callback);

    /// <summary>Calls at a time of the sequence.</summary>
    public Sequence Call(float time, Action callback)
    {
        Put(new Step(time, null, callback));
        Duration = MathF.Max(Duration, time);
        return this;
    }

    /// <summary>Plays it and answers it, to end a chain.</summary>
    public Sequence Start()
    {
        Play();
        return this;
    }

    protected override void Show(float from, float to, bool callbacks)
    {
        int mine = Epoch;
        if (to < from)
        {
            for (int i = steps.Count - 1; i >= 0; i--)
            {
                Step step = steps[i];
                steps[i] = step with { Done = step.Start < to && (step.Tween == null || to >= step.Start + step.Tween.TotalDuration) };
                if (step.Tween is { Elapsed: > 0 })
                    step.Tween.MoveTo(to - step.Start, callbacks: false);
            }
            return;
        }
        for (int i = 0; i < steps.Count && steps[i].Start <= to && Epoch == mine; i++)
        {
            Step step = steps[i];
            if (step.Done)
                continue;
            steps[i] = step with { Done = step.Tween == null || to >= step.Start + step.Tween.TotalDuration };
            step.Tween?.MoveTo(to - step.Start, callbacks);
            if (callbacks)
                step.Callback?.Invoke();
        }
    }

    private void Put(Step step)
    {
        int index = steps.Count;
        while (index > 0 && steps[index - 1].Start > step.Start)
            index--;
        steps.Insert(index, step);
    }
}
