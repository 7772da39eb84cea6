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
    public void PixelsMayGoAsSoonAsTheyAreMade()
    {
        Picture picture = Pictures.Get("no such picture");
        var making = Task.Run(() =>
        {
            for (int i = 0; i < 3000; i++)
                picture.Rasterise(0.1f);
        });
        while (!making.IsCompleted)
            picture.Release();
    }
}
