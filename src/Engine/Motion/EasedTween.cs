namespace Engine.Motion;

/// <summary>A tween of one thing, along a curve.</summary>
public abstract class EasedTween : Tween
{
    internal Ease Curve { get; set; }
    internal float? Parameter { get; set; }

    /// <summary>Seconds.</summary>
    internal float? Period { get; set; }
    internal Func<float, float>? OwnEase { get; set; }

    /// <summary>The way from where it is to its end.</summary>
    internal virtual float Distance => throw new NotSupportedException("Only numbers and places can move at a speed.");

    protected sealed override void Show(float from, float to, bool callbacks)
    {
        float t = Duration <= 0 ? 1 : to / Duration;
        Show(OwnEase != null ? OwnEase(t) : Easing.At(Curve, t, Parameter, Period / Duration));
    }

    protected abstract void Show(float progress);
}
