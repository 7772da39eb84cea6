using System.Numerics;

namespace Engine.Host;

/// <summary>One thing that a pointer did since the last frame.</summary>
/// <param name="Id">The finger, or <see cref="MOUSE"/>.</param>
/// <param name="Phase">A mouse that moves without its button sends <see cref="PointerPhase.Moved"/> with <paramref name="Pressed"/> false.</param>
/// <param name="Position">In pixels of the view, 0, 0 in its lower left corner, y upwards.</param>
/// <param name="Pressed">Whether the pointer is down after the event.</param>
public readonly record struct PointerEvent(int Id, PointerPhase Phase, Vector2 Position, bool Pressed)
{
    public const int MOUSE = -1;
}
