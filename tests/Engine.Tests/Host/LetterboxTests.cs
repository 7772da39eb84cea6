using Engine.Host;
using SkiaSharp;

namespace Engine.Tests.Host;

public class LetterboxTests
{
    [Theory]
    [InlineData(900, 1600, 0, 0, 900, 1600)]    // 9:16
    [InlineData(800, 1600, 0, 0, 800, 1600)]    // 1:2
    [InlineData(850, 1600, 0, 0, 850, 1600)]    // between
    [InlineData(1900, 1600, 500, 0, 900, 1600)] // wider: bars at the sides
    [InlineData(700, 1600, 0, 100, 700, 1400)]  // narrower: bars above and below
    public void TheViewIsNeverStretched(int width, int height, int left, int top, int viewWidth, int viewHeight) =>
        Assert.Equal(SKRectI.Create(left, top, viewWidth, viewHeight), Letterbox.Fit(width, height));
}
