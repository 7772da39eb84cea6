namespace Engine.Motion;

/// <summary>Moves one value of any kind from where it is to its end.</summary>
internal sealed class ValueTween<T>(Func<T> get, Action<T> set, T end, Func<T, T, float, T> mix, Func<T, T, float>? distance = null) : EasedTween
{
    private T start = default!;

    internal override float Distance => distance?.Invoke(get(), end) ?? base.Distance;

    protected override void Begin() => start = get();

    protected override void Show(float progress) => set(mix(start, end, progress));
}
