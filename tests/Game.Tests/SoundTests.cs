using Engine.Sound;

namespace Tests;

public class SoundTests
{
    [Fact]
    public void EverySoundRendersInTheHousesLevels()
    {
        Sounds.Open(Path.Combine(AppContext.BaseDirectory, "assets", "sounds"));
        Assert.NotEmpty(Sounds.Names);
        Parallel.ForEach(Sounds.Names, name =>
        {
            SoundReport report = Sounds.Measure(name);
            Assert.True(report is { Peak: > -40f and < -0.3f, Offset: > -0.002f and < 0.002f, Seam: < 0.1f }, name + ": " + report);
        });
    }
}
