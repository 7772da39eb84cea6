using Engine.Drawing;
using Engine.Host;
using SkiaSharp;

namespace Engine.Tests.Drawing;

public sealed class PictureTests
{
    [Fact]
    public void HoweverLargeAPictureIsShownItsPixelsStaySmallAndAreMadeOnce()
    {
        var box = new SKRect(-30, -10, 30, 10);
        var picture = new Picture("spot", box, box, SKRect.Empty, isMissing: false, () =>
        {
            using var recorder = new SKPictureRecorder();
            recorder.BeginRecording(box).Clear(SKColors.Red);
            return recorder.EndRecording();
        });
        picture.Rasterise(1000f);
        Raster large = picture.RasterFor(1000f)!;
        Assert.InRange(large.Image.Width, Screen.Width, (2 * Screen.Width) + 4);
        Assert.Same(large, picture.RasterFor(5000f));
        Assert.Same(large, picture.RasterFor(float.PositiveInfinity));
    }

    /// <summary>A mistake here ends the process.</summary>
    [Fact]
    public async Task PixelsMayGoAsSoonAsTheyAreMade()
    {
        Picture picture = Pictures.Get("no such picture");
        var making = Task.Run(() =>
        {
            for (int i = 0; i < 3000; i++)
                picture.Rasterise(0.1f);
        });
        while (!making.IsCompleted)
            picture.Release();
        await making;
    }

    [Fact]
    public void PixelsForAnOldWindowSizeDoNotReplaceNewerOnes()
    {
        var box = new SKRect(-30, -10, 30, 10);
        float size = Pictures.PixelsPerUnit;
        Picture picture = null!;
        picture = new Picture("spot", box, box, SKRect.Empty, isMissing: false, () =>
        {
            // The window grows while the first pixels are being made, and the next are ready before them.
            if (Pictures.PixelsPerUnit == size)
            {
                Pictures.PixelsPerUnit = 2 * size;
                picture.Rasterise(2 * size);
            }

            using var recorder = new SKPictureRecorder();
            recorder.BeginRecording(box).Clear(SKColors.Red);
            return recorder.EndRecording();
        });

        picture.Rasterise(size);

        Assert.Equal(2 * size, picture.RasterFor(2 * size)!.Scale, 0.01f);
        Pictures.PixelsPerUnit = size;
    }

    [Fact]
    public void AStretchedPictureLooksTheSameFromKeptPixels()
    {
        var box = new SKRect(0, 0, 30, 20);
        var picture = new Picture("frame", box, box, new SKRect(8, 8, 8, 8), isMissing: false, () =>
        {
            using var recorder = new SKPictureRecorder();
            SKCanvas canvas = recorder.BeginRecording(box);
            using var paint = new SKPaint { Color = SKColors.Red, IsAntialias = true };
            canvas.DrawRoundRect(box, 8, 8, paint);
            paint.Color = SKColors.Blue;
            canvas.DrawCircle(6, 6, 3, paint);
            return recorder.EndRecording();
        });
        picture.Rasterise(1f);
        byte[] Show(SKRect place)
        {
            using var bitmap = new SKBitmap(new SKImageInfo(200, 120));
            using var canvas = new SKCanvas(bitmap);
            picture.Draw(canvas, place, SKColors.White);
            StretchedPixels.EndDrawing();
            return bitmap.GetPixelSpan().ToArray();
        }

        foreach (SKRect place in (SKRect[])[new(10, 10, 160, 110), new(12, 10, 162, 110), new(12.25f, 10, 162.25f, 110), new(12.25f, 10, 180.25f, 110)])
        {
            byte[][] kept = [Show(place), Show(place), Show(place)];
            // After drawings without it none are left.
            StretchedPixels.EndDrawing();
            StretchedPixels.EndDrawing();
            byte[] stretched = Show(place);
            // Edges between pixels are blended in sixteenths, and may round to the next.
            foreach (byte[] drawing in kept)
                Assert.InRange(drawing.Zip(stretched, (a, b) => Math.Abs(a - b)).Max(), 0, 16);
            // The next place must not show those of this one.
            Show(place);
        }
    }
}
