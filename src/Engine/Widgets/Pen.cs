/*
 * Builds paths and paints them on a canvas that the caller provides and keeps. The static methods
 * make the paths, each a new one that belongs to the caller; Fill, Line and Ink paint them through
 * the private Draw. Form combines these into a finished solid, while At and Within run an action
 * under a changed canvas and restore it afterwards.
 */
using System.Globalization;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Draws forms as the house's style wants them: ink that swells below, a face, a shade, a rim of light.</summary>
internal sealed class Pen(SKCanvas canvas)
{
    /// <summary>
    /// Shared by all painting; Draw sets colour, style and width each time, so nothing carries over
    /// from the form before.
    /// </summary>
    private readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>A rectangle cut by hand: every side bows a little.</summary>
    public static SKPath Card(float x, float y, float w, float h, float r, float bow) => Path(string.Create(CultureInfo.InvariantCulture,
        $"M{x + r} {y}Q{x + w * 0.45f} {y - bow} {x + w - r} {y}Q{x + w} {y} {x + w} {y + r}Q{x + w + bow} {y + h * 0.55f} {x + w} {y + h - r}Q{x + w} {y + h} {x + w - r} {y + h}Q{x + w * 0.55f} {y + h + bow} {x + r} {y + h}Q{x} {y + h} {x} {y + h - r}Q{x - bow} {y + h * 0.45f} {x} {y + r}Q{x} {y} {x + r} {y}Z"));

    /// <summary>A slim leaf between two points: the house's inner line.</summary>
    public static SKPath Leaf(float x0, float y0, float x1, float y1, float width) => Path(string.Create(CultureInfo.InvariantCulture,
        $"M{x0} {y0}Q{(x0 + x1) / 2} {(y0 + y1) / 2 + width} {x1} {y1}Q{(x0 + x1) / 2} {(y0 + y1) / 2 - width} {x0} {y0}Z"));

    public static SKPath Bar(float x, float y, float w, float h, float left, float? right = null)
    {
        using var rounded = new SKRoundRect();
        (SKPoint l, SKPoint r) = (new SKPoint(left, left), new SKPoint(right ?? left, right ?? left));
        // Radii go clockwise from the upper left corner, so the first and last belong to the left
        // end.
        rounded.SetRectRadii(SKRect.Create(x, y, w, h), [l, r, r, l]);
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(rounded);
        return builder.Detach();
    }

    public static SKPath Box(float x, float y, float w, float h) => Bar(x, y, w, h, 0);

    public static SKPath Oval(float x, float y, float rx, float ry)
    {
        using var builder = new SKPathBuilder();
        builder.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
        return builder.Detach();
    }

    /// <summary>
    /// Expects SVG path data. Card and Leaf format their numbers with the invariant culture,
    /// because a decimal comma would split 1,5 into two numbers.
    /// </summary>
    public static SKPath Path(string data) => SKPath.ParseSvgPathData(data)!;

    public void Fill(SKPath path, Color color, float dx = 0, float dy = 0) => Draw(path, color, SKPaintStyle.Fill, 0, dx, dy);

    public void Line(SKPath path, Color color, float width, float dx = 0, float dy = 0) => Draw(path, color, SKPaintStyle.Stroke, width, dx, dy);

    /// <summary>Paints around another point, turned clockwise by so many degrees.</summary>
    public void At(float x, float y, float degrees, Action paint)
    {
        canvas.Save();
        // Moved before it is turned, so x and y count in the outer axes and the turn is around
        // that point.
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        paint();
        canvas.Restore();
    }

    /// <summary>The dark copy behind a form, a little lower than it.</summary>
    public void Ink(SKPath path, float width, float drop = 2.2f) => Draw(path, Palette.Ink, SKPaintStyle.StrokeAndFill, width * 2, -0.8f, drop);

    /// <summary>A solid form with ink, shade and rim.</summary>
    public void Form(SKPath path, Color face, float ink, float shade, float rim)
    {
        // Painted first, as the face covers its inner part. With ink 5 the stroke is 10 wide, 5 of
        // it outside, and drops by 2.1: about 7.1 show below and 2.9 above.
        Ink(path, ink, ink * 0.42f);
        Within(path, () =>
        {
            Fill(path, Palette.Shade(face));
            // Shifted up and a little to the right by about the length of shade, which leaves the
            // darker colour showing at the lower left.
            Fill(path, face, 0.35f * shade, -0.94f * shade);
            // Shifted the opposite way and clipped to the form: with rim 2 the line is 3.88 thick
            // at the top edge and only 0.12 at the bottom.
            Line(path, Palette.Rim(face), rim * 2, -0.35f * rim, 0.94f * rim);
        });
    }

    public void Within(SKPath path, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, antialias: true);
        draw();
        canvas.Restore();
    }

    private void Draw(SKPath path, Color color, SKPaintStyle style, float width, float dx, float dy)
    {
        paint.Color = color.ToSkia();
        paint.Style = style;
        paint.StrokeWidth = width;
        // The shift is made along the canvas's present axes, so inside At it turns with the form.
        // It is undone below, as the next form counts from the same origin.
        canvas.Translate(dx, dy);
        canvas.DrawPath(path, paint);
        canvas.Translate(-dx, -dy);
    }
}
