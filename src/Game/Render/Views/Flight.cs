namespace Render;

/// <summary>A way through the air in canvas units, y down: from 0, the hand, to 1, where it goes.</summary>
public readonly record struct Flight(Vector2 From, Vector2 To, float Height)
{
    public Vector2 At(float share) => Vector2.Lerp(From, To, share) - new Vector2(0f, Height * 4f * share * (1f - share));
}
