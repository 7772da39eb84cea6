using System.Numerics;
using Engine.Drawing;
using Engine.Host;
using SkiaSharp;

namespace Engine.Scene;

/// <summary>
/// The root of everything shown. Battle and interface share its world: x right, y up, 0 in the middle of the view,
/// <see cref="ViewHeight"/> units high. The interface's own units are smaller: <see cref="CanvasPerUnit"/> of them make one.
/// </summary>
public sealed partial class Stage
{
    private readonly Painter painter = new();
    private readonly List<IFrameStep?> steps = [];
    private readonly List<Node> layouts = [];
    private float viewHeight = 2.66f;

    public Stage()
    {
        Root = new Node("Stage") { IsRoot = true, Stage = this };
        World = new Node("World") { Parent = Root, SortsByDepth = true };
        Canvas = new Node("Canvas") { Parent = Root };
        Root.RefreshActivity();
        Resize(Screen.CANVAS_WIDTH, 1458f);
    }

    public Node Root { get; }

    /// <summary>What is drawn by depth, in world units: the battle.</summary>
    public Node World { get; }

    /// <summary>What lies over it, in canvas units: the interface.</summary>
    public Node Canvas { get; }

    /// <summary>The view's size in pixels, without the window's bars.</summary>
    public Vector2 ViewSize { get; private set; }

    /// <summary>How many world units the view is high.</summary>
    public float ViewHeight
    {
        get => viewHeight;
        set
        {
            if (viewHeight == value)
                return;
            viewHeight = value;
            FitCanvas();
        }
    }

    /// <summary>Canvas units in one world unit.</summary>
    public float CanvasPerUnit => Canvas.Size.Y / viewHeight;

    private float PixelsPerUnit => ViewSize.Y / viewHeight;

    public void Resize(float width, float height)
    {
        if (ViewSize.X == width && ViewSize.Y == height)
            return;
        ViewSize = new Vector2(width, height);
        FitCanvas();
    }

    /// <summary>Pixels of the view, counted from its lower left corner, to the world.</summary>
    public Vector3 ToWorld(Vector2 pixel) => new((pixel.X - ViewSize.X / 2) / PixelsPerUnit, (pixel.Y - ViewSize.Y / 2) / PixelsPerUnit, 0);

    public Vector2 ToPixel(Vector3 world) => new(ViewSize.X / 2 + world.X * PixelsPerUnit, ViewSize.Y / 2 + world.Y * PixelsPerUnit);

    /// <summary>Calls every live <see cref="IFrameStep"/>, in the order in which they came to life.</summary>
    public void Step(float dt)
    {
        for (int i = 0; i < steps.Count; i++)
        {
            try
            {
                steps[i]?.Step(dt);
            }
            catch (Exception e)
            {
                Log.Error(e);
            }
        }
        steps.RemoveAll(static step => step == null);
    }

    /// <summary>Draws everything, or only what hangs below one node; the canvas's origin is the view's upper left corner.</summary>
    public void Draw(SKCanvas canvas, Node? part = null)
    {
        ArrangeLayouts();
        float scale = PixelsPerUnit;
        painter.Begin(canvas, new Matrix3x2(scale, 0, 0, -scale, ViewSize.X / 2, ViewSize.Y / 2));
        if (part?.Parent is { } above)
            part.DrawTree(painter, above.WorldMatrix, above.Size, 1f, 0f);
        else
            Root.DrawTree(painter, Matrix3x2.Identity, Vector2.Zero, 1f, 0f);
        painter.End();
        StretchedPixels.EndDrawing();
    }

    internal void AddStep(IFrameStep step) => steps.Add(step);

    internal void RemoveStep(IFrameStep step)
    {
        int index = steps.IndexOf(step);
        if (index >= 0)
            steps[index] = null;
    }

    private void FitCanvas()
    {
        float height = Screen.CANVAS_WIDTH * ViewSize.Y / ViewSize.X;
        Canvas.Scale = new Vector3(viewHeight / height);
        Canvas.Size = new Vector2(Screen.CANVAS_WIDTH, height);
    }
}
