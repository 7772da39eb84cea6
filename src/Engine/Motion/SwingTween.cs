using System.Numerics;

namespace Engine.Motion;

/// <summary>Leads a value along a way of its own, told by where it started and how far it is.</summary>
internal sealed class SwingTween(Func<Vector3> get, Action<Vector3> set, Func<Vector3, float, Vector3> way) : EasedTween
{
    private Vector3 start;

    protected override void Begin() => start = get();

    protected override void Show(float progress) => set(way(start, progress));
}
