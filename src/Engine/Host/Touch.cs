using System.Numerics;

namespace Engine.Host;

/// <summary>A finger on the screen in this frame.</summary>
/// <param name="Position">In pixels of the view, 0, 0 in its lower left corner, y upwards.</param>
public readonly record struct Touch(int FingerId, Vector2 Position, PointerPhase Phase);
