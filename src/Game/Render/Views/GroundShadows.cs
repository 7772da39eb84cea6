using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Render;

/// <summary>The contact shadows of everything on the battle line, drawn together below all figures.</summary>
public sealed class GroundShadows : Node
{
    private readonly List<(SKRect Oval, float Alpha)> shadows = [];
    private readonly SKPaint paint = new() { IsAntialias = true };

    /// <summary>The present ground's own darker hue.</summary>
    public SKColor Hue { get; set; }

    public void Clear() => shadows.Clear();

    /// <summary>Adds one for a figure that stands at a point.</summary>
    public void Add(Vector3 pos, SKRect oval, float alpha = 1f)
    {
        oval.Offset(pos.X * Sprite.ART_PER_UNIT, -pos.Y * Sprite.ART_PER_UNIT);
        shadows.Add((oval, alpha));
    }

    protected override bool Draws => shadows.Count > 0;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Scale(1 / Sprite.ART_PER_UNIT);
        foreach ((SKRect oval, float strength) in shadows)
        {
            paint.Color = Hue.WithAlpha((byte)(255 * Landscape.SHADOW_ALPHA * strength * alpha));
            canvas.DrawOval(oval, paint);
        }
    }
}
