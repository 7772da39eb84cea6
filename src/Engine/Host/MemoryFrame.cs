using SkiaSharp;

namespace Engine.Host;

/// <summary>
/// A frame drawn in memory by several processors: what the game draws is written down first and then played for one band
/// of rows after the other. Bands fit the processor's cache, so even one alone is faster with them.
/// </summary>
internal sealed class MemoryFrame : IDisposable
{
    private const int BAND_HEIGHT = 160;
    private const int MAX_THREADS = 4;

    private readonly SKPictureRecorder recorder = new();

    // Threads of their own: on the pool they would queue behind pictures that are being made.
    private readonly Thread[] helpers = new Thread[Math.Min(MAX_THREADS, Environment.ProcessorCount) - 1];
    // It puts threads to sleep at once; others spin for a while first, which costs a tenth of the frame.
    private readonly Semaphore calls = new(0, int.MaxValue);
    // No CountdownEvent: one that is used again may still be set by who was last in the frame before, and end this one too early.
    private readonly ManualResetEventSlim drawn = new(true);
    private SKSurface[] bands = [];
    private SKPicture? picture;
    private int left;
    private int undrawn;
    private volatile bool hasEnded;

    public MemoryFrame()
    {
        for (int i = 0; i < helpers.Length; i++)
        {
            helpers[i] = new Thread(Help) { IsBackground = true, Name = "Drawing" };
            helpers[i].Start();
        }
    }

    public SKBitmap Pixels { get; private set; } = new();

    /// <summary>The canvas to draw the frame on; <see cref="Pixels"/> hold it after <see cref="End"/>.</summary>
    public SKCanvas Begin(int width, int height)
    {
        if (Pixels.Width != width || Pixels.Height != height)
            Resize(width, height);
        return recorder.BeginRecording(SKRect.Create(width, height), useRTree: true);
    }

    public void End()
    {
        picture = recorder.EndRecording();
        if (bands.Length > 0)
            drawn.Reset();
        undrawn = bands.Length;
        Volatile.Write(ref left, bands.Length);
        if (helpers.Length > 0)
            calls.Release(helpers.Length);

        // Who comes late finds nothing left, and nobody waits for him.
        DrawBands();
        drawn.Wait();
        picture.Dispose();
    }

    private void Resize(int width, int height)
    {
        // Where memory is short, the old picture goes on and shows as much as it holds.
        var pixels = new SKBitmap();
        if (!pixels.TryAllocPixels(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul)))
        {
            pixels.Dispose();
            return;
        }

        Free();
        Pixels = pixels;
        bands = new SKSurface[(height + BAND_HEIGHT - 1) / BAND_HEIGHT];
        for (int i = 0; i < bands.Length; i++)
        {
            bands[i] = SKSurface.Create(Pixels.Info, Pixels.GetPixels(), Pixels.RowBytes);
            bands[i].Canvas.ClipRect(SKRect.Create(0, i * BAND_HEIGHT, width, BAND_HEIGHT));
        }
    }

    private void Help()
    {
        for (calls.WaitOne(); !hasEnded; calls.WaitOne())
            DrawBands();
    }

    private void DrawBands()
    {
        for (int i = Interlocked.Decrement(ref left); i >= 0; i = Interlocked.Decrement(ref left))
        {
            bands[i].Canvas.DrawPicture(picture);
            if (Interlocked.Decrement(ref undrawn) == 0)
                drawn.Set();
        }
    }

    private void Free()
    {
        foreach (SKSurface band in bands)
            band.Dispose();
        Pixels.Dispose();
    }

    public void Dispose()
    {
        hasEnded = true;
        if (helpers.Length > 0)
            calls.Release(helpers.Length);
        foreach (Thread helper in helpers)
            helper.Join();
        Free();
        recorder.Dispose();
        calls.Dispose();
        drawn.Dispose();
    }
}
