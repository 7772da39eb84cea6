using System.Numerics;

namespace Engine.Scene;

/// <summary>Arranges the active children of a node. It can be switched off, then they stay where they are.</summary>
public abstract class Layout
{
    private bool enabled = true;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            Owner?.ChildrenChanged();
        }
    }

    /// <summary>Free space at the edges: left, top, right, bottom.</summary>
    public Vector4 Padding { get; set; }

    internal Node? Owner { get; set; }

    internal abstract Vector2 Measure(Node node);

    internal abstract void Arrange(Node node);

    private protected Vector2 Padded(Vector2 size) => new(size.X + Padding.X + Padding.Z, size.Y + Padding.Y + Padding.W);

    /// <summary>Puts a child into a place counted from the upper left corner, within the padding.</summary>
    private protected void Put(Node child, Vector2 size, float left, float top)
    {
        child.Anchor = Anchor.TopLeft;
        child.Size = size;
        child.At = new Vector2(Padding.X + left + child.Pivot.X * size.X, -Padding.Y - top - (1 - child.Pivot.Y) * size.Y);
    }
}
