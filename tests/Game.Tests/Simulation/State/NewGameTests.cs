namespace Tests;

public sealed class NewGameTests
{
    private readonly Simulator sim = new();

    public NewGameTests()
    {
        TutorialManager.sim = sim;
        PlayerStats.Initialize();
        sim.InitZero();
    }

    [Fact]
    public void BeginsWithTheRingAndTwoHeroesToBuy()
    {
        Assert.Equal(TotemIds.LIGHTNING, sim.worldStandard.totem!.GetId());
        Assert.True(sim.IsGameModeInAction(GameMode.STANDARD));
        Assert.Empty(sim.worldStandard.heroes);
        Assert.Equal([HeroIds.HORATIO, HeroIds.THOUR], sim.unlockedHeroIds);
        Assert.Equal(sim.allHeroes.Count, sim.boughtSkins.Count);
        Assert.Equal(1, sim.GetNumFreeLootpacks());
        Assert.False(sim.IsModeUnlocked(GameMode.RIFT));
    }

    [Fact]
    public void HasAllContentInItsPlace()
    {
        Assert.Equal((4, 13, 39, 41), (sim.allTotems.Count, sim.allHeroes.Count, sim.allGears.Count, sim.allRunes.Count));
        Assert.Equal(CharmIds.allIds, sim.allCharmEffects.Keys);
        Assert.Equal(RuneIds.ICE_LUNAR_BLESSING, sim.allRunes[10].id);
        Assert.Equal((126, 30, 80), (sim.worldStandard.unlocks.Count, sim.worldCrusade.unlocks.Count, sim.worldRift.unlocks.Count));
        Assert.Equal(UnlockIds.HERO_VEXX, sim.worldStandard.unlocks[0].id);
        Assert.Equal(UnlockIds.TRINKET_PACK_06, sim.worldStandard.unlocks[^1].id);
        Assert.Equal(UnlockIds.MERCHANT_REFRESHER, ((ChallengeTime)sim.worldCrusade.allChallenges[4]).unlock.id);
        Assert.Equal(15, sim.rewardedRunes.Count);
        Assert.Equal(47, Simulator.achievementRewards.Count);

        sim.worldStandard.maxStageReached = 30;
        Assert.Equal(7, sim.GetNumCollectableUnlocks(sim.worldStandard));
    }

    [Fact]
    public void TheFirstAndTheLastRiftAreAsStrongAsTheyShouldBe()
    {
        var first = (ChallengeRift)sim.worldRift.allChallenges[0];
        var last = (ChallengeRift)sim.worldRift.allChallenges[79];
        Assert.Equal((10, 78.2, 0.2, 20.0), (first.id, Math.Round(first.baseEnemyPower, 4), first.incEnemyPowerPerWave, first.riftPointReward));
        Assert.Equal((800, 464.04, 0.106653, 6320.0), (last.id, Math.Round(last.baseEnemyPower, 2), Math.Round(last.incEnemyPowerPerWave, 6), last.riftPointReward));
        Assert.Equal(15, sim.maxRiftDiscoveryIndex);
    }
}
