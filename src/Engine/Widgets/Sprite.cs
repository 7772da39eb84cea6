using Engine.Drawing;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>
/// A picture in the battle, drawn around its own pivot. Art is drawn in canvas units, the battle counts in larger ones:
/// <see cref="ART_PER_UNIT"/> says how many make one.
/// </summary>
public class Sprite : Graphic
{
    /// <summary>Canvas units in a world unit at 9:16. Art in the battle keeps that size in the world.</summary>
    public const float ART_PER_UNIT = 548f;

    public Sprite(Picture? picture = null) => Picture = picture;

    public Sprite(string name) : this(Pictures.Get(name)) { }

    public Picture? Picture { get; set; }

    public bool FlipX { get; set; }

    protected override bool Draws => Picture != null && Color.A > 0;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Scale((FlipX ? -1 : 1) / ART_PER_UNIT, 1 / ART_PER_UNIT);
        Picture!.Draw(canvas, Color.ToSkia(), alpha);
    }
}
