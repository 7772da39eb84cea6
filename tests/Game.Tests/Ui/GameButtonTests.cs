using Engine.Widgets;

namespace Tests;

public sealed class GameButtonTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();
    private readonly GameButton button = new(Drawn.Button(Palette.Buy));
    private int clicks, repeats;

    public GameButtonTests()
    {
        button.onClick = () => clicks++;
        button.onLongPress = () => repeats++;
        screens.stage.Canvas.Children.Add(button);
        UiManager.HandleInstantiate(button.Node);
    }

    public void Dispose() => screens.Dispose();

    /// <summary>A held button repeats ever faster, and the click at its end does not count.</summary>
    [Theory]
    [InlineData(18, 60, 1, 0)]
    [InlineData(27, 60, 0, 0)]
    [InlineData(63, 60, 0, 5)]
    [InlineData(179, 60, 0, 36)]
    [InlineData(90, 30, 0, 35)]
    public void HoldingRepeats(int frames, int framesPerSecond, int clicks, int repeats)
    {
        button.OnPointerDown();
        for (int i = 0; i < frames; i++)
            screens.Step(1f / framesPerSecond);
        button.OnPointerUp();
        button.OnPointerClick();
        Assert.Equal((clicks, repeats), (this.clicks, this.repeats));
    }

    [Fact]
    public void AButtonThatCannotBePressedOnlySoundsLikeIt()
    {
        button.interactable = false;
        screens.Tap(button, 1f);
        Assert.Equal((0, 0), (clicks, repeats));
        button.interactable = true;
        screens.Tap(button, 1f);
        screens.Pass(0.2f);
        // Held long, it finds back to its size when the mouse lets go.
        Assert.Equal(1f, button.Node.ScaleX, 4);
        Assert.True(repeats > 0);
    }

    /// <summary>By two fingers, or twice while a long frame lasts.</summary>
    [Fact]
    public void OneClickCountsInAFrame()
    {
        screens.Step();
        for (int finger = 0; finger < 2; finger++)
        {
            screens.stage.PointerDown(finger, screens.GetPixel(button));
            screens.stage.PointerUp(finger, screens.GetPixel(button));
        }
        Assert.Equal(1, clicks);
        screens.Tap(button);
        Assert.Equal(2, clicks);
    }

    /// <summary>Held until the money is gone, or on a page that another finger closes for a moment.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AButtonThatIsTakenFromTheFingerFindsBackToItsSize(bool isPageClosed)
    {
        screens.Step();
        screens.stage.PointerDown(0, screens.GetPixel(button));
        screens.Pass(0.2f);
        Assert.True(button.isDown);
        button.interactable = isPageClosed;
        button.Node.Active = !isPageClosed;
        screens.Step();
        screens.stage.PointerUp(0, screens.GetPixel(button));
        screens.Step();
        button.interactable = button.Node.Active = true;
        screens.Pass(0.2f);
        Assert.Equal(1f, button.Node.ScaleX, 4);
    }
}
