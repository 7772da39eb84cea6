using Engine.Host;
using SkiaSharp;

namespace Engine.Tests.Host;

public class LifecycleTests
{
    private readonly DateTime start = new(2026, 12, 26, 12, 0, 0, DateTimeKind.Utc);
    private readonly Diary diary = new();
    private readonly Lifecycle lifecycle;

    public LifecycleTests() => lifecycle = new Lifecycle(diary);

    [Fact]
    public void ASleepOfTheComputerIsAPauseEvenBehindAHiddenWindow()
    {
        Assert.Equal("", Frame(0, isShown: true));
        Assert.Equal("", Frame(29, isShown: true));
        Assert.Equal("focus-False ", Frame(30, isShown: false));
        Assert.Equal("pause-True pause-False focus-True slept", Frame(1000, isShown: false));
        Assert.Equal("focus-False ", Frame(1001, isShown: false));
        Assert.Equal("focus-True ", Frame(1002, isShown: true));
        Assert.Equal("focus-False pause-True pause-False focus-True slept", Frame(1033, isShown: true));

        // A clock that was set back is no sleep.
        Assert.Equal("", Frame(10, isShown: true));
    }

    private string Frame(int second, bool isShown)
    {
        diary.text = "";
        return lifecycle.Advance(isShown, start.AddSeconds(second)) ? diary.text + "slept" : diary.text;
    }

    private sealed class Diary : IGame
    {
        public string text = "";

        public void Start() { }
        public void Step() { }
        public void Draw(SKCanvas canvas) { }
        public void DrawBars(SKCanvas canvas, SKRectI window, SKRectI view) { }
        public void Focus(bool focused) => text += "focus-" + focused + " ";
        public void Pause(bool paused) => text += "pause-" + paused + " ";
        public void Quit() { }
    }
}
