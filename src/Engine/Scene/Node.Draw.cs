using System.Numerics;
using SkiaSharp;

namespace Engine.Scene;

// Drawing and pointer targets.
public partial class Node
{
    /// <summary>Opacity of the node and everything below it.</summary>
    public float Alpha { get; set; } = 1f;

    /// <summary>Whether the node and what hangs below it get pointer events; if not, they pass through to what lies behind.</summary>
    public bool TakesInput { get; set; } = true;

    /// <summary>Whether the node's rectangle stops pointer events. Pictures and panels do, texts and plain nodes do not.</summary>
    public bool HitTarget { get; set; }

    /// <summary>Children are shown within the node's rectangle only, and can be touched only there. Not where trees sort by depth.</summary>
    public bool Clips { get; set; }

    /// <summary>Everything below is drawn by its depth, farthest first, as the battle needs it; equal depths keep the tree's order.</summary>
    public bool SortsByDepth { get; set; }

    /// <summary>
    /// Draws the node itself. The canvas's origin is the pivot, x right and y down; see <see cref="Frame"/> for the rectangle.
    /// The opacity is that of all nodes above.
    /// </summary>
    protected virtual void Draw(SKCanvas canvas, float alpha) { }

    /// <summary>Whether <see cref="Draw"/> would show anything. Nodes that only hold others answer no.</summary>
    protected virtual bool Draws => false;

    /// <summary>The node's rectangle as <see cref="Draw"/> sees it.</summary>
    protected SKRect Frame
    {
        get
        {
            Vector2 size = Size;
            return SKRect.Create(-pivot.X * size.X, (pivot.Y - 1) * size.Y, size.X, size.Y);
        }
    }

    internal void DrawTree(Painter painter, in Matrix3x2 above, Vector2 parentSize, float alpha, float farther)
    {
        if (!active)
            return;
        alpha *= Alpha;
        if (alpha <= 0.002f || scale.X == 0 || scale.Y == 0)
            return;
        Vector2 size = anchorsMeet ? sizeDelta : sizeDelta + (anchorMax - anchorMin) * parentSize;
        Matrix3x2 world = (parent == null ? MatrixIn(Vector2.Zero) : MatrixIn(parentSize)) * above;
        farther += depth;
        if (Enabled && Draws)
            painter.Draw(this, world, alpha, farther);
        if (ChildCount == 0)
            return;
        int state = Clips ? painter.Clip(world, SKRect.Create(-pivot.X * size.X, (pivot.Y - 1) * size.Y, size.X, size.Y)) : 0;
        if (state < 0)
            return;
        bool sorted = SortsByDepth && painter.BeginSorting();
        for (int i = 0; i < children!.Count; i++)
            children[i].DrawTree(painter, world, size, alpha, farther);
        if (sorted)
            painter.EndSorting();
        if (Clips)
            painter.Unclip(state);
    }

    internal void DrawSelf(SKCanvas canvas, float alpha) => Draw(canvas, alpha);

    /// <summary>The topmost target at a point of the world, looking through the tree from front to back.</summary>
    internal Node? TargetAt(Vector3 world)
    {
        if (!active || !TakesInput || Alpha <= 0)
            return null;
        if (Clips && !Covers(world))
            return null;
        for (int i = ChildCount - 1; i >= 0; i--)
            if (children![i].TargetAt(world) is { } found)
                return found;
        return HitTarget && Enabled && Covers(world) ? this : null;
    }
}
