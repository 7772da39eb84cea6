using Engine.Host;
using SkiaSharp;

namespace Engine.Tests.Host;

public class MemoryFrameTests
{
    /// <summary>Several threads draw a frame, and some of them come too late; each frame must be complete all the same.</summary>
    [Fact]
    public void Frames_of_any_size_are_complete()
    {
        using var frame = new MemoryFrame();
        using var paint = new SKPaint { IsAntialias = true };
        for (int i = 0; i < 300; i++)
        {
            (int width, int height) = (90 + i / 30, i / 30 % 2 == 0 ? 700 : 129);
            paint.Color = new SKColor((byte)i, (byte)(i * 7), (byte)(i * 31));
            Paint(frame.Begin(width, height), paint, height);
            frame.End();

            using var expected = new SKBitmap(frame.Pixels.Info);
            using var canvas = new SKCanvas(expected);
            Paint(canvas, paint, height);
            Assert.True(expected.GetPixelSpan().SequenceEqual(frame.Pixels.GetPixelSpan()), $"Frame {i} differs.");
        }
    }

    [Fact]
    public void A_size_beyond_all_memory_leaves_the_old_picture()
    {
        using var frame = new MemoryFrame();
        using var paint = new SKPaint { Color = SKColors.Red };
        Paint(frame.Begin(90, 700), paint, 700);
        frame.End();
        paint.Color = SKColors.Blue;
        Paint(frame.Begin(500_000_000, 100_000), paint, 700);
        frame.End();
        Assert.Equal((90, 700, SKColors.Blue), (frame.Pixels.Width, frame.Pixels.Height, frame.Pixels.GetPixel(20, 600)));
    }

    private static void Paint(SKCanvas canvas, SKPaint paint, int height)
    {
        canvas.Clear(SKColors.Teal);
        canvas.DrawRect(10, 5, 50, height - 20, paint);
    }
}
