using Engine.Drawing;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>
/// Panels, buttons, plates and bars in the house's hand, in any colour. They stretch like the pictures of the art,
/// which has the forms whose colour never changes ("screens/widgets#panel-paper" and its like).
/// </summary>
public static class Drawn
{
    private const float SHADOW = 0.3f;
    private static readonly Dictionary<(string Form, Color Color, float Size), Picture> made = [];

    /// <summary>A painted tile to press: thick, with a light line above and a gleam.</summary>
    public static Picture Button(Color face) => Make("button", face, 0, new SKRect(0, 0, 190, 110), new SKRect(46, 44, 28, 36), pen =>
    {
        SKPath whole = Pen.Card(0, 0, 190, 110, 17, 1.6f);
        SKPath top = Pen.Card(0, 0, 190, 98, 17, 1.6f);
        pen.Ink(whole, 5.2f);
        pen.Fill(whole, Palette.Edge(face));
        pen.Fill(top, face);
        pen.Within(top, () => pen.Line(top, Palette.Rim(face), 7, 0, 3));
        pen.Fill(Pen.Path("M14 42Q18 24 40 11Q22 27 14 42Z"), Color.White);
    });

    /// <summary>A sheet that carries text, with its lower edge and a shadow.</summary>
    public static Picture Panel(Color face) => Make("panel", face, 0, new SKRect(0, 0, 200, 140), new SKRect(34, 30, 34, 38), pen =>
    {
        SKPath whole = Pen.Card(0, 0, 200, 140, 20, 2.5f);
        pen.Fill(Pen.Card(4, 8, 200, 140, 20, 2), Palette.Ink.WithAlpha(SHADOW));
        pen.Ink(whole, 5);
        pen.Fill(whole, face * new Color(0.88f, 0.76f, 0.66f));
        pen.Within(whole, () => pen.Fill(whole, face, 0, -10));
    });

    /// <summary>A flat coloured plate with a thin line, for captions on paper.</summary>
    public static Picture Plate(Color face) => Make("plate", face, 0, new SKRect(0, 0, 120, 42), new SKRect(16, 14, 16, 16), pen =>
        pen.Form(Pen.Card(0, 0, 120, 42, 12, 1.2f), face, 4, 5, 2.6f));

    /// <summary>A plate whose right end is cut like a flag's: names, with the colour telling the rank.</summary>
    public static Picture Flag(Color face) => Make("flag", face, 0, new SKRect(0, 0, 160, 42), new SKRect(12, 0, 24, 0), pen =>
        pen.Form(Pen.Path("M0 1Q80 -1.500 160 1Q153 10 150 21Q153 32 160 41Q80 43.500 0 41Z"), face, 4, 5, 2.6f));

    /// <summary>A hollow in paper or wood.</summary>
    public static Picture Hollow(Color ground) => Make("hollow", ground, 0, new SKRect(0, 0, 120, 54), new SKRect(18, 18, 18, 18), pen =>
    {
        SKPath whole = Pen.Card(0, 0, 120, 54, 13, 1.2f);
        pen.Within(whole, () =>
        {
            pen.Fill(whole, ground * new Color(0.80f, 0.70f, 0.76f));
            pen.Fill(whole, ground, 0, 6);
        });
        pen.Line(whole, ground * new Color(0.70f, 0.55f, 0.62f), 2.6f);
    });

    /// <summary>A round button without a sign.</summary>
    public static Picture Round(Color face, float radius = 29) => Make("round", face, radius, SKRect.Create(-radius, -radius, radius * 2, radius * 2), SKRect.Empty, pen =>
        pen.Form(Pen.Oval(0, 0, radius, radius), face, 4.8f, radius * 0.24f, radius * 0.12f));

    /// <summary>A star with four points and no ink, for sparks; 40 wide.</summary>
    public static Picture Spark(Color face) => Make("spark", face, 0, new SKRect(-20, -20, 20, 20), SKRect.Empty, pen =>
        pen.Fill(Pen.Path("M20 0L4.800 4.800L0 20L-4.800 4.800L-20 0L-4.800 -4.800L0 -20L4.800 -4.800Z"), face));

    /// <summary>A puff of steam or dust in two tones; 60 wide.</summary>
    public static Picture Puff(Color face) => Make("puff", face, 0, new SKRect(-30, -30, 30, 30), SKRect.Empty, pen =>
    {
        pen.Fill(Pen.Oval(0, 0, 30, 27), Palette.Shade(face));
        pen.Fill(Pen.Oval(4, -4, 24, 21), face);
    });

    /// <summary>Boards of wood in exactly this size.</summary>
    public static Picture Boards(float width, float height, int boards = 3) => Boards(width, height, boards, Palette.Beam);

    public static Picture Boards(float width, float height, int boards, Color wood) =>
        Make($"boards {width} {boards}", wood, height, new SKRect(0, 0, width, height), SKRect.Empty, pen => PaintBoards(pen, width, height, boards, wood));

    /// <summary>The wall behind a menu, with spoons in its own hue and darker edges; 820 wide.</summary>
    public static Picture Wall(Color paint) => Make("wall", paint, 0, new SKRect(0, 0, 820, 1640), SKRect.Empty, pen =>
    {
        SKPath spoon = Pen.Path("M0 -26C10 -26 14 -18 14 -10C14 0 6 4 5 10L6 30H-6L-5 10C-6 4 -14 0 -14 -10C-14 -18 -10 -26 0 -26Z");
        var light = Color.Lerp(paint, Color.White, 0.075f);
        Color dark = paint * new Color(0.80f, 0.74f, 0.86f);
        pen.Fill(Pen.Box(-8, 0, 836, 1640), paint);
        for (int row = 0; row < 13; row++)
            for (int column = 0; column < 6; column++)
                pen.At(column * 164 + (row % 2 == 1 ? 82 : 0) - 20, 150 + row * 122, (row + column) % 2 == 1 ? 35 : -35, () => pen.Fill(spoon, light));
        pen.Fill(Pen.Box(-8, 0, 18, 1640), dark);
        pen.Fill(Pen.Box(810, 0, 18, 1640), dark);
    });

    internal static Picture Trough(float height) => Make("trough", Palette.Trough, height, new SKRect(0, 0, height * 3, height), new SKRect(height, 0, height, 0), pen =>
    {
        SKPath whole = Pen.Bar(0, 0, height * 3, height, height / 2);
        pen.Ink(whole, height < 16 ? 3 : 3.8f, 1.2f);
        pen.Fill(whole, Palette.Trough);
    });

    /// <summary>What fills a trough; the right end is round only when it is full.</summary>
    public static Picture BarFill(Color color, float height, bool full)
    {
        float end = full ? height / 2 : MathF.Min(height / 2, 5);
        // Only what is round keeps its width: a nearly empty bar has no room for more, and squeezed it would cover the trough's ink.
        var ends = new SKRect(height / 2, 0, MathF.Max(end, height * 0.35f), 0);
        return Make(full ? "full" : "fill", color, height, new SKRect(0, 0, height * 3, height), ends, pen =>
            pen.Within(Pen.Bar(0, 0, height * 3, height, height / 2, end), () =>
            {
                pen.Fill(Pen.Bar(0, 0, height * 3, height, 0), color * new Color(0.76f, 0.62f, 0.78f));
                pen.Fill(Pen.Bar(-9, 0, height * 3 + 9, height * 0.66f, 4), color);
                pen.Fill(Pen.Bar(height * 0.35f, height * 0.14f, height * 2.4f, MathF.Max(1.6f, height * 0.15f), 2), Palette.Rim(color));
            }));
    }

    // The tone changes from board to board, dark seams taper, and every board has some grain and perhaps a knot.
    private static void PaintBoards(Pen pen, float width, float height, int boards, Color wood)
    {
        var random = new Random((int)(width * 7 + height));
        float Between(float a, float b) => a + (b - a) * random.NextSingle();
        float corner = MathF.Min(18, height / 4);
        SKPath whole = Pen.Card(0, 0, width, height, corner, 1.5f);
        pen.Fill(Pen.Card(4, 8, width, height, corner, 2), Palette.Ink.WithAlpha(SHADOW));
        pen.Ink(whole, 5);
        pen.Within(whole, () =>
        {
            float each = height / boards;
            for (int i = 0; i < boards; i++)
            {
                var tone = Color.Lerp(wood, i % 2 == 1 ? Color.FromHex("FFE0A0") : Color.FromHex("5A2A4A"), 0.03f + 0.02f * (i * 3 % 4));
                Color grain = tone * new Color(0.84f, 0.76f, 0.78f);
                float y = i * each;
                pen.Fill(Pen.Box(-6, y, width + 12, each + 1), tone);
                pen.Fill(Pen.Box(0, y + 2, width, 3), Color.Lerp(tone, Color.FromHex("FFE6B0"), 0.28f));
                for (int k = 0; k < 1 + width / 260; k++)
                {
                    float x = Between(0, 0.8f) * width;
                    float level = y + each * Between(0.25f, 0.85f);
                    pen.Fill(Pen.Leaf(x, level, x + Between(60, 210), level + Between(-3, 3), Between(1.6f, 3)), grain);
                }
                if (random.NextSingle() < 0.6f)
                {
                    float x = Between(0.1f, 0.9f) * width;
                    pen.Line(Pen.Oval(x, y + each * 0.55f, 17, MathF.Min(8, each * 0.28f)), grain, 2.8f);
                    pen.Fill(Pen.Oval(x, y + each * 0.55f, 6.5f, 3), grain);
                }
                if (i == 0)
                    continue;
                Color seam = wood * new Color(0.45f, 0.32f, 0.45f);
                pen.Fill(Pen.Leaf(-10, y, width * Between(0.55f, 0.75f), y, 3.4f), seam);
                pen.Fill(Pen.Leaf(width * Between(0.3f, 0.45f), y, width + 10, y + 1, 3.4f), seam);
            }
            pen.Fill(Pen.Box(-6, height - 9, width + 12, 13), wood * new Color(0.62f, 0.46f, 0.58f));
            pen.Line(whole, Palette.Rim(wood), 7, 0, 3);
        });
    }

    private static Picture Make(string form, Color color, float size, SKRect box, SKRect slice, Action<Pen> paint)
    {
        if (made.TryGetValue((form, color, size), out Picture? picture))
            return picture;
        var bounds = new SKRect(box.Left - 8, box.Top - 8, box.Right + 14, box.Bottom + 18);
        return made[(form, color, size)] = new Picture($"{form} {color.ToSkia()}", box, bounds, slice, isMissing: false, () =>
        {
            using var recorder = new SKPictureRecorder();
            paint(new Pen(recorder.BeginRecording(bounds)));
            return recorder.EndRecording();
        });
    }
}
