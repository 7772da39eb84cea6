using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Host;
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
    private int saved;

    public void Begin(SKCanvas target, in Matrix3x2 worldToView)
    {
        canvas = target;
        SKMatrix m = target.TotalMatrix;
        view = worldToView * new Matrix3x2(m.ScaleX, m.SkewY, m.SkewX, m.ScaleY, m.TransX, m.TransY);
        sorting = false;
        items.Clear();
        saved = canvas.Save() + 1;
    }

    public void End() => canvas.RestoreToCount(saved - 1);

    public void Draw(Node node, in Matrix3x2 world, float alpha, float depth)
    {
        if (sorting)
        {
            items.Add(new Item(node, world, alpha, depth, items.Count));
            return;
        }
        DrawNow(node, world, alpha);
    }

    /// <summary>Answers what <see cref="Unclip"/> needs, or less than 0 when nothing inside can be seen.</summary>
    public int Clip(in Matrix3x2 world, SKRect rect)
    {
        if (sorting)
            return 0;
        int state = canvas.Save();
        SetMatrix(world);
        canvas.ClipRect(rect, SKClipOperation.Intersect, antialias: true);
        if (!canvas.IsClipEmpty)
        {
            saved = state + 1;
            return state;
        }
        canvas.RestoreToCount(state);
        return -1;
    }

    public void Unclip(int state)
    {
        if (sorting)
            return;
        canvas.RestoreToCount(state);
        saved = state;
    }

    public bool BeginSorting() => !sorting && (sorting = true);

    public void EndSorting()
    {
        sorting = false;
        Span<Item> span = CollectionsMarshal.AsSpan(items);
        span.Sort(static (a, b) => a.Depth > b.Depth ? -1 : a.Depth < b.Depth ? 1 : a.Order - b.Order);
        foreach (ref readonly Item item in span)
            DrawNow(item.Node, item.World, item.Alpha);
        items.Clear();
    }

    // What fails costs its own picture only.
    private void DrawNow(Node node, in Matrix3x2 world, float alpha)
    {
        SetMatrix(world);
        try
        {
            node.DrawSelf(canvas, alpha);
        }
        catch (Exception e)
        {
            Log.Error(e);
            canvas.RestoreToCount(saved);
        }
    }

    // Nodes draw with y down, the world runs up.
    private void SetMatrix(in Matrix3x2 world)
    {
        Matrix3x2 m = world * view;
        canvas.SetMatrix(new SKMatrix(m.M11, -m.M21, m.M31, m.M12, -m.M22, m.M32, 0, 0, 1));
    }
}
