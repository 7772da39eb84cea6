using System.Numerics;

namespace Engine.Scene;

/// <summary>Where a node holds on to its parent: the lower left and upper right point, as shares of the parent's size.</summary>
public readonly record struct Anchor(Vector2 Min, Vector2 Max)
{
    public Anchor(float x, float y) : this(new Vector2(x, y), new Vector2(x, y)) { }

    public static readonly Anchor Center = new(0.5f, 0.5f);
    public static readonly Anchor Top = new(0.5f, 1f);
    public static readonly Anchor Bottom = new(0.5f, 0f);
    public static readonly Anchor Left = new(0f, 0.5f);
    public static readonly Anchor Right = new(1f, 0.5f);
    public static readonly Anchor TopLeft = new(0f, 1f);
    public static readonly Anchor TopRight = new(1f, 1f);
    public static readonly Anchor BottomLeft = new(0f, 0f);
    public static readonly Anchor BottomRight = new(1f, 0f);

    /// <summary>As large as the parent.</summary>
    public static readonly Anchor Fill = new(Vector2.Zero, Vector2.One);

    /// <summary>As wide as the parent, at its upper edge, lower edge or middle.</summary>
    public static readonly Anchor FillTop = new(new Vector2(0, 1), Vector2.One);
    public static readonly Anchor FillBottom = new(Vector2.Zero, new Vector2(1, 0));
    public static readonly Anchor FillMiddle = new(new Vector2(0, 0.5f), new Vector2(1, 0.5f));

    /// <summary>As high as the parent, at its left or right edge.</summary>
    public static readonly Anchor FillLeft = new(Vector2.Zero, new Vector2(0, 1));
    public static readonly Anchor FillRight = new(new Vector2(1, 0), Vector2.One);
}
