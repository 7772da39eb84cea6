using Engine.Host;

namespace Engine.Tests.Host;

public class DrawingPaceTests
{
    [Fact]
    public void OnlyWhatNobodyWatchesForAMinuteMissesFrames()
    {
        var pace = new DrawingPace();
        int Drawn(int frames, bool isWatched) => Enumerable.Range(0, frames).Count(_ => pace.IsDue(isWatched, 0.5f));
        Assert.Equal(500, Drawn(500, isWatched: true));
        Assert.Equal(119, Drawn(119, isWatched: false));
        Assert.Equal(50, Drawn(100, isWatched: false));
        Assert.Equal(10, Drawn(10, isWatched: true));
        Assert.Equal(119, Drawn(119, isWatched: false));
    }
}
