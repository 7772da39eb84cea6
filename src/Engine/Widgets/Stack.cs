using System.Numerics;
using Engine.Scene;

namespace Engine.Widgets;

/// <summary>Children one after the other: the common part of <see cref="Row"/> and <see cref="Column"/>.</summary>
public abstract class Stack : Layout
{
    public float Spacing { get; set; }

    /// <summary>Where the children stand together when there is more room than they need.</summary>
    public Align Align { get; set; } = Align.TopLeft;

    /// <summary>Whether children take the whole room across the stack.</summary>
    public bool Stretches { get; set; }

    private protected abstract bool IsRow { get; }

    internal override Vector2 Measure(Node node)
    {
        float along = 0, across = 0;
        int count = 0;
        for (int i = 0; i < node.ChildCount; i++)
        {
            Node child = node.Children[i];
            if (!child.Active || child.IgnoresLayout)
                continue;
            Vector2 size = child.LayoutSize;
            along += (IsRow ? size.X : size.Y) + (count++ > 0 ? Spacing : 0);
            across = MathF.Max(across, IsRow ? size.Y : size.X);
        }
        return Padded(IsRow ? new Vector2(along, across) : new Vector2(across, along));
    }

    internal override void Arrange(Node node)
    {
        Vector2 room = node.Size - Padded(Vector2.Zero);
        Vector2 free = room - (Measure(node) - Padded(Vector2.Zero));
        (float alignX, float alignY) = ((int)Align % 3 * 0.5f, (int)Align / 3 * 0.5f);
        float place = IsRow ? free.X * alignX : free.Y * alignY;
        for (int i = 0; i < node.ChildCount; i++)
        {
            Node child = node.Children[i];
            if (!child.Active || child.IgnoresLayout)
                continue;
            Vector2 size = child.LayoutSize;
            if (Stretches)
                size = IsRow ? size with { Y = room.Y } : size with { X = room.X };
            if (IsRow)
                Put(child, size, place, (room.Y - size.Y) * alignY);
            else
                Put(child, size, (room.X - size.X) * alignX, place);
            place += (IsRow ? size.X : size.Y) + Spacing;
        }
    }
}

/// <summary>Children side by side, from left to right.</summary>
public sealed class Row : Stack
{
    private protected override bool IsRow => true;
}

/// <summary>Children one below the other.</summary>
public sealed class Column : Stack
{
    private protected override bool IsRow => false;
}
