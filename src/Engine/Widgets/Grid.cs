/*
 * Measures and places a node's children in equal cells, filling each row before the next. Measure
 * and Arrange both take the column count from ColumnsIn and the number of children from Count, so
 * that size and places agree. Inactive children and those that ignore the layout take no cell.
 */
using System.Numerics;
using Engine.Scene;

namespace Engine.Widgets;

/// <summary>Children in cells of one size, row by row.</summary>
public sealed class Grid : Layout
{
    public Vector2 CellSize { get; set; } = new(100);
    public Vector2 Spacing { get; set; }

    /// <summary>Cells in a row; 0 takes as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>Where the last row stands when it is not full, and the whole when there is more room.</summary>
    public Align Align { get; set; } = Align.TopLeft;

    internal override Vector2 Measure(Node node)
    {
        int count = Count(node);
        int columns = ColumnsIn(node.Width);
        // Rows are rounded up: 7 children in 3 columns give (7 + 2) / 3 = 3.
        var size = new Vector2(Math.Min(columns, count), (count + columns - 1) / columns);
        return Padded(Vector2.Max(Vector2.Zero, size * (CellSize + Spacing) - Spacing));
    }

    internal override void Arrange(Node node)
    {
        int count = Count(node);
        int columns = ColumnsIn(node.Width);
        Vector2 room = node.Size - Padded(Vector2.Zero);
        float free = room.Y - (Measure(node).Y - Padded(Vector2.Zero).Y);
        for (int i = 0, cell = 0; i < node.ChildCount; i++)
        {
            Node child = node.Children[i];
            if (!child.Active || child.IgnoresLayout)
                continue;
            // Cells in this row: of 7 in 3 columns, cell 6 has 7 - 6 = 1, so the last row is
            // aligned by its own width.
            int inRow = Math.Min(columns, count - cell / columns * columns);
            float left = (room.X - (inRow * (CellSize.X + Spacing.X) - Spacing.X)) * ((int)Align % 3 * 0.5f);
            float top = free * ((int)Align / 3 * 0.5f);
            Put(child, CellSize, left + cell % columns * (CellSize.X + Spacing.X), top + cell / columns * (CellSize.Y + Spacing.Y));
            cell++;
        }
    }

    /// <summary>
    /// Three cells of 100 with gaps of 10 need 320: (320 + 10) / 110 = 3. The 0.01 keeps a rounding
    /// error from losing a column, and the least of 1 keeps the divisions valid.
    /// </summary>
    private int ColumnsIn(float width) =>
        Columns > 0 ? Columns : Math.Max(1, (int)((width - Padding.X - Padding.Z + Spacing.X + 0.01f) / (CellSize.X + Spacing.X)));

    private static int Count(Node node)
    {
        int count = 0;
        for (int i = 0; i < node.ChildCount; i++)
            if (node.Children[i] is { Active: true, IgnoresLayout: false })
                count++;
        return count;
    }
}
