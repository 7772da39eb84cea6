/*
 * Draws a rig's animations and looks into one PNG. Each row is a height with a drawing action: the
 * heights are needed first to size the surface, and Save runs the actions afterwards, one below
 * the other. Draw makes a row of chosen frames for each animation and one of looks, while DrawClip
 * breaks all frames of one clip into strips. The rows share a single Rig, so each action has to
 * apply its own pose just before it draws, and whoever changes the skin must set it back.
 */
using Engine.Rigs;
using SkiaSharp;

namespace Workbench.Sheets;

/// <summary>
/// A figure's movements as rows of poses, to judge them by eye: frame numbers in the corners, hit frames on orange, then every look once.
/// Frames are chosen where something happens, so a long hold takes no room.
/// </summary>
internal sealed class FigureSheet
{
    private const int WIDTH = 1600;
    private const int LABELS = 110;
    private const float FPS = 30;
    private static readonly SKColor[] grounds = [new(0xFFBFE07E), new(0xFFC9E58F)];
    private static readonly SKColor hitGround = new(0xFFFFE2A8);

    private readonly Rig rig;
    private readonly SKFont font = new(SKTypeface.Default, 13);
    private readonly SKPaint ink = new() { Color = new SKColor(0xFF2A1733), IsAntialias = true };
    private readonly SKPaint shadow = new() { Color = new SKColor(0x736E9440), IsAntialias = true };
    private readonly float scale;

    private FigureSheet(RigData data, float scale)
    {
        rig = new Rig(data);
        this.scale = scale;
    }

    /// <summary>One row a clip and a last one with all looks.</summary>
    public static void Draw(RigData data, string file, float scale)
    {
        var sheet = new FigureSheet(data, scale);
        var rows = data.AllAnimations.Select(sheet.Row).ToList();
        if (data.AllSkins.Count > 1)
            rows.Add(sheet.Looks());
        Save(file, rows);
    }

    /// <summary>Every frame of one clip.</summary>
    public static void DrawClip(RigData data, string clip, int skin, string file, float scale)
    {
        Animation animation = data.FindAnimation(clip) ?? throw new ArgumentException($"{data.Name} has no animation \"{clip}\".");
        var sheet = new FigureSheet(data, scale);
        // Set before the room is measured, since the size depends on the look. Strip leaves the
        // skin alone, so it also holds while drawing.
        sheet.rig.SetSkin(skin);
        SKRect room = sheet.Room(animation);
        // As many cells as fit at their natural width: a room 100 wide at scale 2 gives 1600 / 200
        // = 8. A wider pose than the sheet still gets one column.
        int columns = Math.Max(1, (int)(WIDTH / (room.Width * scale)));
        // Both ends are included: a clip of one second gives the 31 frames 0 to 30.
        int[] frames = [.. Enumerable.Range(0, (int)MathF.Ceiling(animation.Duration * FPS) + 1)];
        Save(file, [.. frames.Chunk(columns).Select(f => sheet.Strip(animation, f, room, room.Width * scale, 0))]);
    }

    private static void Save(string file, List<(int Height, Action<SKCanvas> Draw)> rows)
    {
        using var surface = SKSurface.Create(new SKImageInfo(WIDTH, rows.Sum(r => r.Height)));
        SKCanvas canvas = surface.Canvas;
        canvas.Clear(grounds[0]);
        foreach ((int height, Action<SKCanvas> draw) in rows)
        {
            canvas.Save();
            canvas.ClipRect(new SKRect(0, 0, WIDTH, height));
            draw(canvas);
            canvas.Restore();
            // Stands outside the Save and Restore pair, so the shifts add up and each action can
            // draw as if its row began at zero.
            canvas.Translate(0, height);
        }

        using SKImage image = surface.Snapshot();
        using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream stream = File.Create(file);
        png.SaveTo(stream);
    }

    private (int Height, Action<SKCanvas> Draw) Row(Animation animation)
    {
        SKRect room = Room(animation);
        int length = (int)MathF.Ceiling(animation.Duration * FPS);
        // At least two, because columns - 1 is a divisor below.
        int columns = Math.Max(2, (int)((WIDTH - LABELS) / (room.Width * scale)));
        float[] way = Ways(animation, length);
        var frames = new SortedSet<int>();
        // Spaces the frames evenly by movement, not by time: with a total way of 10 and five
        // columns, it takes the first frames that reach 0, 2.5, 5, 7.5 and 10. The small tolerance
        // absorbs rounding at the last one. Targets that fall on the same frame merge in the set,
        // and the remaining cells become wider.
        for (int i = 0; i < columns; i++)
            frames.Add(Array.FindIndex(way, w => w >= way[^1] * i / (columns - 1) - 0.001f));
        if (!float.IsNaN(animation.HitTime))
        {
            int hit = (int)MathF.Ceiling(animation.HitTime * FPS);
            // The hit frame must be shown. If it was not chosen already and makes one too many,
            // the frame nearest to it gives way, but not the first or the last.
            if (frames.Add(hit) && frames.Count > columns)
                frames.Remove(frames.Where(f => f != 0 && f != length && f != hit).MinBy(f => Math.Abs(f - hit)));
        }

        (int height, Action<SKCanvas> strip) = Strip(animation, [.. frames], room, (WIDTH - LABELS) / (float)frames.Count, LABELS);
        return (height, canvas =>
        {
            Label(canvas, height, animation.Name, $"{length} frames", float.IsNaN(animation.HitTime) ? "" : $"hit {animation.HitTime * FPS:0.#}");
            strip(canvas);
        }
        );
    }

    private (int Height, Action<SKCanvas> Draw) Looks()
    {
        RigData data = rig.Data;
        Animation first = data.AllAnimations[0];
        SKRect room = SKRect.Empty;
        for (int i = 0; i < data.AllSkins.Count; i++)
        {
            rig.SetSkin(i);
            rig.Apply(first, 0, false);
            room = SKRect.Union(room, rig.Measure());
        }

        // The actions of the other rows run after this method; without the reset they would draw
        // their clips in the last look.
        rig.SetSkin(0);
        float width = room.Width + 6;
        // Aims at no more than six looks a line, spread evenly: 11 looks need 2 lines of 6, 14
        // need 3 lines of 5. The size is what lets that many fit beside the labels, but at most
        // 1.6 times the sheet's scale.
        float size = MathF.Min(scale * 1.6f, (WIDTH - LABELS) / width / MathF.Ceiling(data.AllSkins.Count / MathF.Ceiling(data.AllSkins.Count / 6f)));
        // When the size fits exactly, rounding could lose a column; the 0.01 prevents that. With a
        // capped size more columns may fit than were aimed at.
        int columns = Math.Max(1, (int)((WIDTH - LABELS) / (width * size) + 0.01f));
        int line = (int)((room.Height + 8) * size) + 18;
        // Rounds the number of lines up: 11 looks in 6 columns give 16 / 6 = 2.
        int height = line * ((data.AllSkins.Count + columns - 1) / columns);
        return (height, canvas =>
        {
            Label(canvas, height, "looks", $"{data.AllSkins.Count}", "");
            for (int i = 0; i < data.AllSkins.Count; i++)
            {
                rig.SetSkin(i);
                rig.Apply(first, 0, false);
                float x = LABELS + (i % columns * width * size);
                float y = i / columns * line;
                canvas.DrawText($"{i} {data.AllSkins[i].Name}", x + 4, y + 14, SKTextAlign.Left, font, ink);
                // Moves the room's left edge 3 units into the cell, half of the 6 added to the
                // width, and its top below the caption.
                DrawFigure(canvas, x + ((3 - room.Left) * size), y + 16 + ((2 - room.Top) * size), size);
            }

            rig.SetSkin(0);
        }
        );
    }

    private (int Height, Action<SKCanvas> Draw) Strip(Animation animation, int[] frames, SKRect room, float width, float left)
    {
        int height = (int)(room.Height * scale) + 20;
        return (height, canvas =>
        {
            using var back = new SKPaint();
            for (int i = 0; i < frames.Length; i++)
            {
                float hit = animation.HitTime * FPS;
                var cell = SKRect.Create(left + (i * width), 0, width, height);
                // Colours three frames from the hit on: a hit at 12.4 marks 13, 14 and 15. Without
                // a hit time the value is NaN, both comparisons are false and the two grounds
                // alternate.
                back.Color = frames[i] >= hit && frames[i] < hit + 3 ? hitGround : grounds[i % 2];
                canvas.DrawRect(cell, back);
                canvas.Save();
                canvas.ClipRect(cell);
                rig.Apply(animation, Time(animation, frames[i]), false);
                // Centres the room in the cell and puts its top at 18 pixels, under the frame
                // number; the 20 added to the height leave 2 below.
                DrawFigure(canvas, cell.MidX - (room.MidX * scale), 18 - (room.Top * scale), scale);
                canvas.DrawText($"{frames[i]}", cell.Left + 4, 14, SKTextAlign.Left, font, ink);
                canvas.Restore();
            }
        }
        );
    }

    /// <summary>
    /// The number of frames is rounded up, so the last one can lie past the end: 0.95 seconds make
    /// 29 frames, and frame 29 is held at 0.95.
    /// </summary>
    private static float Time(Animation animation, int frame) => MathF.Min(frame / FPS, animation.Duration);

    private void DrawFigure(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        rig.DrawShadow(canvas, shadow);
        rig.Draw(canvas);
        canvas.Restore();
    }

    private void Label(SKCanvas canvas, int height, params ReadOnlySpan<string> lines)
    {
        canvas.DrawRect(new SKRect(0, 0, LABELS, height), ink);
        using var pale = new SKPaint { Color = new SKColor(0xFFFFF1D0), IsAntialias = true };
        for (int i = 0; i < lines.Length; i++)
        {
            canvas.DrawText(lines[i], 5, 18 + (i * 17), SKTextAlign.Left, font, pale);
            // Changed after the first line is drawn, so the name stays pale and the details below
            // it differ.
            pale.Color = new SKColor(0xFFFFC42E);
        }
    }

    /// <summary>The room that all frames of a clip need; who comes from the sky is cut off.</summary>
    private SKRect Room(Animation animation)
    {
        SKRect room = SKRect.Empty;
        // Measures every second frame, which is enough for a frame's size; a pose that reaches
        // further in between is clipped by its cell.
        for (int f = 0; f <= animation.Duration * FPS; f += 2)
        {
            rig.Apply(animation, Time(animation, f), false);
            SKRect now = rig.Measure();
            room = room.IsEmpty ? now : SKRect.Union(room, now);
        }

        // Adds a margin of 4 on each side. The top stops at -520, and the bottom goes down to at
        // least 4, so the zero line stays in view even for a figure that hovers above it.
        return new SKRect(room.Left - 4, MathF.Max(room.Top, -520) - 4, room.Right + 4, MathF.Max(room.Bottom, 4) + 4);
    }

    /// <summary>How far the joints have moved up to each frame.</summary>
    private float[] Ways(Animation animation, int length)
    {
        float[] way = new float[length + 1];
        SKPoint[] before = [];
        for (int f = 0; f <= length; f++)
        {
            rig.Apply(animation, Time(animation, f), false);
            SKPoint[] now = [.. Enumerable.Range(1, rig.Data.Joints.Length - 1).Select(rig.PointOf)];
            // Adds the joints' average movement, each capped at 30 so that one jump doesn't use up
            // the columns. The constant 0.5 makes the way grow even in a hold, so a motionless
            // clip is divided evenly by time. Joints that move 3, 3 and 6 add 4 + 0.5.
            if (f > 0)
                way[f] = way[f - 1] + 0.5f + (now.Zip(before, (a, b) => MathF.Min(30, SKPoint.Distance(a, b))).Sum() / now.Length);
            before = now;
        }

        return way;
    }
}
