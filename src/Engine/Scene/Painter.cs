using System.Numerics;
using SkiaSharp;

namespace Engine.Scene;

/// <summary>Takes the tree's walk to a canvas: matrices, clips, and the order by depth where one is wanted.</summary>
internal sealed class Painter
{
    private readonly record struct Item(Node Node, Matrix3x2 World, float Alpha, float Depth, int Order);

    private readonly List<Item> items = [];
    private SKCanvas canvas;
    private Matrix3x2 view;
    private bool sorting;

    public void Begin(SKCanvas target, in Matrix3x2 worldToView)
    {
        canvas = target;
        var m = target.TotalMatrix;
        view = worldToView * new Matrix3x2(m.ScaleX, m.SkewY, m.SkewX, m.ScaleY, m.TransX, m.TransY);
        sorting = false;
        canvas.Save();
    }

    public void End() => canvas.Restore();

    public void Draw(Node node, in Matrix3x2 world, float alpha, float depth)
    {
        if (sorting)
        {
            items.Add(new Item(node, world, alpha, depth, items.Count));
            return;
        }
        SetMatrix(world);
        node.DrawSelf(canvas, alpha);
    }

    /// <summary>Answers what <see cref="Unclip"/> needs, or less than 0 when nothing inside can be seen.</summary>
    public int Clip(in Matrix3x2 world, SKRect rect)
    {
        if (sorting)
            return 0;
        var state = canvas.Save();
        SetMatrix(world);
        canvas.ClipRect(rect, SKClipOperation.Intersect, antialias: true);
        if (!canvas.IsClipEmpty)
            return state;
        canvas.RestoreToCount(state);
        return -1;
    }

    public void Unclip(int state)
    {
        if (!sorting)
            canvas.RestoreToCount(state);
    }

    public bool BeginSorting() => !sorting && (sorting = true);

    public void EndSorting()
    {
        sorting = false;
        var span = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(items);
        span.Sort(static (a, b) => a.Depth > b.Depth ? -1 : a.Depth < b.Depth ? 1 : a.Order - b.Order);
        foreach (ref readonly var item in span)
        {
            SetMatrix(item.World);
            item.Node.DrawSelf(canvas, item.Alpha);
        }
        items.Clear();
    }

    // Nodes draw with y down, the world runs up.
    private void SetMatrix(in Matrix3x2 world)
    {
        var m = world * view;
        canvas.SetMatrix(new SKMatrix(m.M11, -m.M21, m.M31, m.M12, -m.M22, m.M32, 0, 0, 1));
    }
}
