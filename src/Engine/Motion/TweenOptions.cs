namespace Engine.Motion;

/// <summary>What can be said about a tween while it is made.</summary>
public static class TweenOptions
{
    /// <summary>The curve; see <see cref="Motion.Ease"/> for what the parameters mean.</summary>
    public static EasedTween Ease(this EasedTween tween, Ease ease, float? parameter = null, float? period = null)
    {
        (tween.Curve, tween.Parameter, tween.Period, tween.OwnEase) = (ease, parameter, period, null);
        return tween;
    }

    /// <summary>A curve of your own: progress from 0 to 1 in, place between start and end out.</summary>
    public static EasedTween Ease(this EasedTween tween, Func<float, float> ease)
    {
        tween.OwnEase = ease;
        return tween;
    }

    /// <summary>The duration given was a speed, in units a second.</summary>
    public static EasedTween AtSpeed(this EasedTween tween)
    {
        tween.Duration = tween.Distance / tween.Duration;
        return tween;
    }

    public static T Delay<T>(this T tween, float seconds) where T : Tween
    {
        tween.StartDelay = seconds;
        return tween;
    }

    /// <summary>Runs it several times, or for ever at -1; every second time backwards if wanted.</summary>
    public static T Loop<T>(this T tween, int times = -1, bool backAndForth = false) where T : Tween
    {
        (tween.Loops, tween.BackAndForth) = (times, backAndForth);
        return tween;
    }

    /// <summary>A name for <see cref="Tweens.Kill"/> and <see cref="Tweens.Restart"/>.</summary>
    public static T Id<T>(this T tween, object id) where T : Tween
    {
        tween.Id = id;
        return tween;
    }

    /// <summary>What it belongs to: <see cref="Tweens.Kill"/> finds it by that, and it ends with a destroyed node.</summary>
    public static T For<T>(this T tween, object target) where T : Tween
    {
        tween.Target = target;
        return tween;
    }

    /// <summary>Follows the real frame time, also while the game's time runs faster, slower or not at all.</summary>
    public static T Unscaled<T>(this T tween) where T : Tween
    {
        tween.Unscaled = true;
        return tween;
    }

    public static T OnUpdate<T>(this T tween, Action callback) where T : Tween
    {
        tween.Updated += callback;
        return tween;
    }

    public static T OnComplete<T>(this T tween, Action callback) where T : Tween
    {
        tween.Completed += callback;
        return tween;
    }
}
