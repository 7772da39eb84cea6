using static Core.GameMath;

namespace Tests;

public sealed class RandomStreamTests
{
    [Fact]
    public void ASeedDecidesItsWholeStream()
    {
        seedArtifact = 1;
        Assert.Equal(1015568748, VhoRandom.GetInt(RandType.Artifact));
        seedCharmdraft = 1;
        Assert.Equal(48271, VhoRandom.GetInt(RandType.CharmDraft));

        // Products wrap around and leave negative seeds, which still give values from 0 to 1.
        seedTrinket = int.MaxValue;
        for (int i = 0; i < 1000; i++)
        {
            Assert.InRange(GetRandomFloat(0f, 1f, RandType.Trinket), 0f, 1f);
            Assert.InRange(GetRandomInt(3, 6, RandType.Trinket), 3, 5);
        }
    }

    [Fact]
    public void AWeightedChoiceNeverTakesWhatWeighsNothing()
    {
        for (int i = 0; i < 100; i++)
            Assert.Equal(2, GetRouletteOutcome([0f, 0f, 5f], RandType.Lootpack));
        Assert.Throws<NotFiniteNumberException>(() => GetRouletteOutcome([0f, 0f], RandType.Lootpack));
    }
}
