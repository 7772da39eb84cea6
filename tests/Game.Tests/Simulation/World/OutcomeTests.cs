namespace Tests;

public class OutcomeTests
{
    private static bool HasEnded(World world) => world.isTransitioning && world.heroes.Count == 0 && world.totem == null;

    [Fact]
    public void APrestigeRainsItsMythstonesAndStartsAnew()
    {
        var battle = Battle.Standard(HeroIds.HORATIO);
        World world = battle.world;
        Assert.False(world.TryPrestige(false));
        world.activeChallenge.LoadTotWave(battle.Adventure.minTotWaveForPrestige);
        world.gold.Increment(1000);
        double mythstones = world.GetNumMythstonesOnPrestige(true);

        Assert.True(world.TryPrestige(true));
        Assert.False(world.TryPrestige(true));
        Assert.Equal(World.AdDragonState.NONEXISTANCE, world.adDragonState);
        battle.RunUntil(() => HasEnded(world));

        Assert.Equal(mythstones, world.GetAndZeroEarnedMythstone(), 6);
        Assert.Equal((0, 0.0, Challenge.State.SETUP), (world.activeChallenge.GetTotWave(), world.gold.GetAmount(), world.activeChallenge.state));
    }

    [Fact]
    public void APrestigeEndsTheHumAndTheOfferOfTheDragonThatItSendsAway()
    {
        var battle = Battle.Standard(HeroIds.HORATIO);
        World world = battle.world;
        world.activeChallenge.LoadTotWave(battle.Adventure.minTotWaveForPrestige);
        (world.adDragonState, world.showAdOffer) = (World.AdDragonState.WAIT_UI, true);
        world.sounds.Clear();
        Assert.True(world.TryPrestige(false));
        Assert.Contains(world.sounds, sound => sound is SoundEventCancelBy { by: "adDragon" });
        Assert.False(world.showAdOffer);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AWonChallengePaysAndMakesRoomForTheNext(bool paysCurrency)
    {
        var first = new ChallengeTimeWave00();
        var second = new ChallengeTimeWave01();
        var battle = new Battle(first, GameMode.CRUSADE);
        World world = battle.world;
        second.Init(world);
        world.allChallenges = [first, second];
        first.unlock = new Unlock(0, world, new UnlockReqTimeChallenge(first), paysCurrency ? new UnlockRewardCurrency(CurrencyType.TOKENS, 40) : null);
        battle.Begin(true, HeroIds.HORATIO, HeroIds.THOUR);
        first.state = Challenge.State.WON;
        world.OnChallengeWon();
        world.RainCredits(30);

        world.OnChallengeUiConfirmWin();
        Assert.True(world.shouldSave);
        if (paysCurrency)
            battle.RunUntil(() => HasEnded(world));

        Assert.Same(second, world.activeChallenge);
        Assert.Empty(world.heroes);
        Assert.Equal((paysCurrency ? 40 : 0, 30), (Math.Round(world.GetAndZeroEarnedToken()), Math.Round(world.GetAndZeroEarnedCredit())));
        Assert.Equal(paysCurrency ? null : first.unlock, world.GetAndNullEarnedUnlock());
    }

    /// <summary>The warlock's ritual goes on behind the result, and a blast may still be on its way.</summary>
    [Fact]
    public void NobodyFallsAfterTheVictory()
    {
        var challenge = new ChallengeTimeWave00();
        Battle battle = new Battle(challenge, GameMode.CRUSADE).Begin(false, HeroIds.WARLOCK, HeroIds.HORATIO);
        battle.Hero.TryActivateMainSkill();
        battle.world.DamageFuture(null, battle.Hero, new Damage(1e9), 0.25f);
        challenge.state = Challenge.State.WON;
        battle.world.OnChallengeWon();
        for (int second = 0; second < 30; second++)
        {
            battle.Run(1);
            Assert.All(battle.world.heroes, hero => Assert.True(hero.HasFullHealth()));
        }
    }

    [Fact]
    public void WonChallengesStayWonWhenTheLastOneIs()
    {
        var battle = new Battle(new ChallengeTimeWave00(), GameMode.CRUSADE);
        battle.world.activeChallenge.state = Challenge.State.WON;
        battle.world.SetupNextChallenge();
        battle.world.ResetPrestige();
        Assert.Equal((true, 1), (battle.world.isCompleted, battle.world.GetNumCollectedUnlocks()));
    }

    [Fact]
    public void AfterALostChallengeADuckEndsTheRun()
    {
        var challenge = new ChallengeTimeWave00();
        Battle battle = new Battle(challenge, GameMode.CRUSADE).Begin(true, HeroIds.HORATIO, HeroIds.THOUR);
        challenge.state = Challenge.State.LOST;
        battle.world.OnChallengeLost();
        battle.world.OnChallengeUiConfirmLose();

        battle.RunUntil(battle.world.HasActiveDuck, 2);
        battle.RunUntil(() => HasEnded(battle.world), 2);

        Assert.Equal(Challenge.State.SETUP, challenge.state);
    }
}
