using System.Collections.Concurrent;
using Engine.Host;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// All baked pictures by name, such as "icons/interface#gold": the art file below assets/art, then the group in it.
/// Get is made for set-up; keep what it returns.
/// </summary>
public static class Pictures
{
    private const int MOST_BYTES = 4 << 20;
    private const int MOST_PIXELS = 2048;
    private const int STEPS = 4; // sizes between one scale and its double
    internal const long MEMORY = 64 << 20;
    private const double SECONDS_TO_REST = 60;
    private static readonly ConcurrentDictionary<string, Picture> known = new();
    private static readonly ConcurrentDictionary<string, byte> lost = new();
    private static readonly HashSet<Picture> kept = [];
    private static readonly ConcurrentQueue<Raster> replaced = new();
    private static long size;
    private static double nextSweep;
    private static PicturePack? pack;
    private static float pixelsPerUnit = 1;

    /// <summary>Real pixels for one canvas unit. Pictures shown at their own size match it exactly.</summary>
    public static float PixelsPerUnit
    {
        get => pixelsPerUnit;
        set
        {
            if (value == pixelsPerUnit || value <= 0)
                return;
            pixelsPerUnit = value;
            Generation++;
        }
    }

    /// <summary>Makes pixels at once instead of in the background: for pictures that are looked at only once.</summary>
    public static bool Immediate { get; set; }

    /// <summary>Whether the processor draws, which is fastest with few pixels; a graphics card wants few corners.</summary>
    public static bool DrawnInMemory { get; set; } = true;

    /// <summary>Names that were asked for and do not exist.</summary>
    public static IReadOnlyCollection<string> Missing => [.. lost.Keys.Order()];

    public static IReadOnlyCollection<string> Names => pack?.Names ?? [];

    internal static int Generation { get; private set; }

    /// <summary>Reads the index of a pack; its pictures are read when first needed. Those of another pack go.</summary>
    public static void Open(string file)
    {
        pack = PicturePack.Open(file);
        known.Clear();
        lost.Clear();
        Release(static _ => true);
        Tidy();
    }

    public static bool Has(string name) => pack?.Has(name) ?? false;

    /// <summary>The picture of that name, or a loud placeholder.</summary>
    public static Picture Get(string name) => known.GetOrAdd(name, static n => pack?.Read(n) ?? Placeholder(n));

    /// <summary>Makes pixels in the background for pictures that will soon be shown.</summary>
    public static void Prepare(IEnumerable<string> names)
    {
        foreach (string name in names)
            Get(name).RasterFor(pixelsPerUnit);
    }

    /// <summary>
    /// Frees pixels that were replaced, and those that nobody has looked at for long once there are many. The host calls
    /// it between two drawings: a garbage collection, which would do the same, hardly ever comes.
    /// </summary>
    internal static void Tidy()
    {
        while (replaced.TryDequeue(out Raster? raster))
            Forget(raster);

        if (Volatile.Read(ref size) < MEMORY || Clock.UnscaledTime < nextSweep)
            return;

        nextSweep = Clock.UnscaledTime + (SECONDS_TO_REST / 10);
        Release(static picture => picture.LastShown < Clock.UnscaledTime - SECONDS_TO_REST);
    }

    private static void Release(Func<Picture, bool> isUnneeded)
    {
        Picture[] unneeded;
        lock (kept)
        {
            unneeded = [.. kept.Where(isUnneeded)];
            kept.ExceptWith(unneeded);
        }

        foreach (Picture picture in unneeded)
            picture.Release();
    }

    /// <summary>Takes note of new pixels, on any thread, and of those that they replace.</summary>
    internal static void Keep(Picture picture, Raster made, IEnumerable<Raster> old)
    {
        Interlocked.Add(ref size, made.Image.Info.BytesSize64);
        foreach (Raster raster in old)
            replaced.Enqueue(raster);

        lock (kept)
            kept.Add(picture);
    }

    internal static void Forget(Raster raster)
    {
        Interlocked.Add(ref size, -raster.Image.Info.BytesSize64);
        raster.Dispose();
    }

    internal static int StepOf(float scale) => (int)MathF.Ceiling((MathF.Log2(MathF.Max(scale, 0.01f) / pixelsPerUnit) * STEPS) - 0.1f);

    internal static float ScaleOf(int step) => pixelsPerUnit * MathF.Pow(2, step / (float)STEPS);

    internal static void RasteriseLater(Picture picture, int step) =>
        ThreadPool.UnsafeQueueUserWorkItem(static job => Log.Guard(() => job.picture.Rasterise(job.step)), (picture, step), preferLocal: false);

    /// <summary>A picture from elsewhere, shown around its middle. None when it is too large or no picture at all.</summary>
    public static Picture? Decode(string name, byte[] bytes)
    {
        if (bytes.Length is 0 or > MOST_BYTES)
            return null;
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        // The size is known before any pixel is made.
        if (codec == null || codec.Info.Width is 0 or > MOST_PIXELS || codec.Info.Height is 0 or > MOST_PIXELS || SKImage.FromEncodedData(data) is not { } image)
            return null;
        var box = SKRect.Create(-image.Width / 2f, -image.Height / 2f, image.Width, image.Height);
        return new Picture(name, box, box, SKRect.Empty, isMissing: false, () =>
        {
            using var recorder = new SKPictureRecorder();
            recorder.BeginRecording(box).DrawImage(image, box.Left, box.Top, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            return recorder.EndRecording();
        });
    }

    private static Picture Placeholder(string name)
    {
        lost.TryAdd(name, 0);
        var box = new SKRect(-50, -50, 50, 50);
        return new Picture(name, box, box, SKRect.Empty, isMissing: true, () =>
        {
            using var recorder = new SKPictureRecorder();
            SKCanvas canvas = recorder.BeginRecording(box);
            using var paint = new SKPaint { Color = new SKColor(0xFFFF00FF) };
            canvas.DrawRect(box, paint);
            paint.Color = SKColors.Black;
            canvas.DrawRect(new SKRect(-50, -50, 0, 0), paint);
            canvas.DrawRect(new SKRect(0, 0, 50, 50), paint);
            using var font = new SKFont(SKTypeface.Default, 14);
            paint.Color = SKColors.White;
            canvas.DrawText(name[(name.IndexOf('#') + 1)..], 0, 5, SKTextAlign.Center, font, paint);
            return recorder.EndRecording();
        });
    }
}
