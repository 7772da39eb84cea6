using System.Collections.Concurrent;
using System.Collections.ObjectModel;
using System.Globalization;
using Engine.Host;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// A vector picture of the baked art. It is drawn around its own 0,0 (its pivot), x right, y down, in canvas units,
/// and kept as pixels for the sizes it is shown at. Ask <see cref="Pictures.Get"/> for one; it never changes.
/// </summary>
public sealed class Picture
{
    internal static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.None);

    private readonly Func<SKPicture> load;
    private readonly ConcurrentDictionary<int, byte> wanted = new();
    private int wantedFor;
    private volatile Raster[] rasters = [];
    private SKPicture? vectors;

    internal Picture(string name, SKRect box, SKRect bounds, SKRect slice, bool isMissing, Func<SKPicture> load, IReadOnlyDictionary<string, string>? notes = null)
    {
        Notes = notes ?? ReadOnlyDictionary<string, string>.Empty;
        Name = name;
        Box = box;
        Bounds = bounds;
        Slice = slice;
        IsMissing = isMissing;
        this.load = load;
    }

    public string Name { get; }

    /// <summary>The body of the picture, without ink and shadow: what layouts and anchors go by.</summary>
    public SKRect Box { get; }

    /// <summary>Everything that is drawn.</summary>
    public SKRect Bounds { get; }

    /// <summary>Margins (left, top, right, bottom) inside <see cref="Box"/> that keep their size when stretched; empty if none.</summary>
    public SKRect Slice { get; }

    /// <summary>What the art says about itself, such as "icon" for the point where an icon belongs (data-icon in the file).</summary>
    public IReadOnlyDictionary<string, string> Notes { get; }

    public bool IsMissing { get; }
    public float Width => Box.Width;
    public float Height => Box.Height;

    /// <summary>The numbers of a note, or none.</summary>
    public float[] Numbers(string note) => Notes.TryGetValue(note, out string? text)
        ? [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(n => float.Parse(n, CultureInfo.InvariantCulture))]
        : [];

    /// <summary>Draws it with its pivot on the canvas's origin.</summary>
    public void Draw(SKCanvas canvas) => Draw(canvas, SKColors.White, 1);

    /// <summary>Draws it with its pivot on the canvas's origin, multiplied by the tint.</summary>
    public void Draw(SKCanvas canvas, SKColor tint, float alpha = 1)
    {
        if (alpha <= 0 || tint.Alpha == 0 || Bounds.IsEmpty)
            return;
        SKMatrix m = canvas.TotalMatrix;
        float scale = Scale(m);
        SKPaint? paint = Tint.Paint(tint, alpha);
        if (IsUpright(m, scale) && RasterFor(scale) is { } raster && MathF.Abs(raster.Scale - scale) < 0.001f * scale)
        {
            // Pixel on pixel: sharp, and several times faster.
            raster.Copy(canvas, MathF.Round(m.TransX), MathF.Round(m.TransY), paint);
            return;
        }

        DrawAt(canvas, scale, paint);
    }

    /// <summary>Stretches the body over a rectangle; the margins of <see cref="Slice"/> keep their size.</summary>
    public void Draw(SKCanvas canvas, SKRect target, SKColor tint, float alpha = 1)
    {
        if (alpha <= 0 || tint.Alpha == 0 || target.Width <= 0 || target.Height <= 0)
            return;
        if (Slice.IsEmpty || (target.Width == Width && target.Height == Height))
        {
            int state = canvas.Save();
            canvas.Translate(target.Left, target.Top);
            canvas.Scale(target.Width / Width, target.Height / Height);
            canvas.Translate(-Box.Left, -Box.Top);
            Draw(canvas, tint, alpha);
            canvas.RestoreToCount(state);
            return;
        }

        DrawSliced(canvas, target, Tint.Paint(tint, alpha));
    }

    /// <summary>The same picture multiplied by a colour for good, which costs nothing when it is drawn.</summary>
    public Picture In(SKColor tint) => new($"{Name} {tint}", Box, Bounds, Slice, IsMissing, () =>
    {
        using var recorder = new SKPictureRecorder();
        SKCanvas canvas = recorder.BeginRecording(Bounds);
        canvas.DrawPicture(Vectors, Tint.Paint(tint, 1));
        return recorder.EndRecording();
    }, Notes);

    /// <summary>Draws it around the canvas's origin without keeping any pixels: for what becomes part of a larger picture.</summary>
    public void DrawOnce(SKCanvas canvas) => canvas.DrawPicture(Vectors);

    /// <summary>Makes the pixels for a scale now (pixels for one canvas unit), on the calling thread.</summary>
    public void Rasterise(float scale) => Rasterise(StepOf(scale));

    /// <summary>Lets the pixels go until the picture is shown again. Not while anything is drawn.</summary>
    internal void Release()
    {
        lock (wanted)
        {
            foreach (Raster raster in rasters)
            {
                Pictures.Forget(raster);
            }

            rasters = [];
            wanted.Clear();
        }
    }

    /// <summary>When it was last shown, in seconds of the clock.</summary>
    internal double LastShown { get; private set; }

    /// <summary>For callers that know the canvas's scale already.</summary>
    internal void DrawAt(SKCanvas canvas, float scale, SKPaint? paint)
    {
        Raster? raster = RasterFor(scale);
        if (raster == null)
            canvas.DrawPicture(Vectors, paint);
        else if (raster.Outline != null && Pictures.DrawnInMemory)
            raster.Fill(canvas, paint);
        else
            canvas.DrawImage(raster.Image, raster.Place, Smooth, paint);
    }

    internal static float Scale(in SKMatrix m) =>
        MathF.Sqrt(MathF.Max((m.ScaleX * m.ScaleX) + (m.SkewY * m.SkewY), (m.ScaleY * m.ScaleY) + (m.SkewX * m.SkewX)));

    internal SKPicture Vectors => vectors ?? LoadVectors();

    internal Raster? RasterFor(float scale)
    {
        int step = StepOf(scale);
        LastShown = Clock.UnscaledTime;
        Raster? near = null;
        foreach (Raster raster in rasters)
        {
            if (raster.Step == step && raster.Generation == Pictures.Generation)
                return raster;
            if (near == null || MathF.Abs(raster.Scale - scale) < MathF.Abs(near.Scale - scale))
                near = raster;
        }

        if (Pictures.Immediate)
            return Rasterise(step);
        if (wantedFor != Pictures.Generation)
        {
            // Pixels of another window size stay in use until the new ones are there.
            wantedFor = Pictures.Generation;
            wanted.Clear();
        }

        if (wanted.TryAdd(step, 0))
            Pictures.RasteriseLater(this, step);
        return near;
    }

    internal Raster Rasterise(int step)
    {
        int generation = Pictures.Generation;
        if (Find(step, generation) is { } known)
            return known;
        float scale = MathF.Min(Pictures.ScaleOf(step), LargestScale);
        var made = Raster.Make(Vectors, Bounds, scale, step, generation);
        lock (wanted)
        {
            if (Find(step, generation) is { } first)
            {
                // Another thread was faster.
                made.Dispose();
                return first;
            }

            Raster[] before = rasters;
            // Those for a newer window size stay: this thread began before them.
            rasters = [.. before.Where(r => r.Generation >= generation), made];
            // Afterwards others may already have let it go.
            Pictures.Keep(this, made, before.Except(rasters));
        }

        return made;
    }

    private Raster? Find(int step, int generation)
    {
        foreach (Raster raster in rasters)
        {
            if (raster.Step == step && raster.Generation == generation)
                return raster;
        }

        return null;
    }

    /// <summary>Pixels never measure more than twice the view each way; what is shown larger is stretched.</summary>
    private float LargestScale => 2 * MathF.Min(Screen.Width / Bounds.Width, Screen.Height / Bounds.Height);

    private int StepOf(float scale) => Pictures.StepOf(MathF.Min(scale, LargestScale));

    private SKPicture LoadVectors()
    {
        lock (load)
        {
            return vectors ??= load();
        }
    }

    private void DrawSliced(SKCanvas canvas, SKRect target, SKPaint? paint)
    {
        SKMatrix m = canvas.TotalMatrix;
        float scale = Scale(m);
        // Nine pieces of vectors would cost more than the pixels that they are going to become.
        Raster raster = RasterFor(scale) ?? Rasterise(StepOf(scale));
        var middle = SKRectI.Round(raster.ToPixels(new SKRect(Box.Left + Slice.Left, Box.Top + Slice.Top, Box.Right - Slice.Right, Box.Bottom - Slice.Bottom)));
        middle.Right = Math.Max(middle.Right, middle.Left + 1);
        middle.Bottom = Math.Max(middle.Bottom, middle.Top + 1);
        var all = new SKRect(
            target.Left + raster.Place.Left - Box.Left, target.Top + raster.Place.Top - Box.Top,
            target.Right + raster.Place.Right - Box.Right, target.Bottom + raster.Place.Bottom - Box.Bottom);
        if (paint == null && Pictures.DrawnInMemory && IsUpright(m, scale))
            StretchedPixels.Draw(canvas, raster, middle, all);
        else
            raster.Stretch(canvas, middle, all, paint);
    }

    /// <summary>Neither turned, mirrored nor distorted.</summary>
    private static bool IsUpright(in SKMatrix m, float scale) =>
        m.SkewX == 0 && m.SkewY == 0 && m.ScaleX > 0 && MathF.Abs(m.ScaleX - m.ScaleY) < 0.001f * scale;
}
