namespace Tests;

public class TimeChallengeTests
{
    private static readonly string[] PARTY = [HeroIds.BOOMER_BADLAD, HeroIds.THOUR, HeroIds.VEXX, HeroIds.SAM, HeroIds.WARLOCK];

    private static ChallengeTimeWave Create(int number) =>
        (ChallengeTimeWave)Activator.CreateInstance(typeof(ChallengeTimeWave).Assembly.GetType($"Simulation.ChallengeTimeWave{number:00}")!)!;

    private static Battle Start(ChallengeTime challenge, GameMode mode)
    {
        var battle = new Battle(challenge, mode);
        battle.world.allChallenges = [challenge];
        battle.Begin(challenge.hasRing, PARTY[..challenge.numHeroesMin]);
        battle.world.autoTapTimeLeft = float.PositiveInfinity;
        return battle;
    }

    [Fact]
    public void EachOfTheThirtyCanBeWonAndLost()
    {
        for (int i = 0; i < 30; i++)
        {
            ChallengeTimeWave challenge = Create(i);
            Battle battle = Start(challenge, GameMode.CRUSADE).Empower(1e120, 1e200);
            Assert.Equal(Math.Max(challenge.numHeroesMin, challenge.numDuplicatesTotal), battle.world.heroes.Count);
            battle.world.RefreshChallengeUpgrades(challenge.allUpgrades.Count);
            battle.world.autoSkillDistribute = true;
            battle.RunUntil(() => challenge.state != Challenge.State.ACTION, challenge.dur * 3, 0.1f);
            Assert.True(challenge.HasWon(), $"{i} ended at wave {challenge.totWave} of {challenge.targetTotWaveNo}");

            challenge = Create(i);
            battle = Start(challenge, GameMode.CRUSADE).Empower(0);
            battle.RunUntil(() => challenge.state != Challenge.State.ACTION, challenge.dur + 2, 0.5f);
            Assert.True(challenge.HasLost(), i.ToString());
            challenge.Reset();
            Assert.Empty(challenge.enemies);
        }
    }

    /// <summary>One is won with a single wave, and some begin with an upgrade that waits for the first.</summary>
    [Fact]
    public void NobodyAsksForOneWaves()
    {
        Texts.Load();
        Simulator sim = new DevTools.AutoPlayer(1).sim;
        sim.UnlockGameMode(GameMode.CRUSADE);
        sim.TrySwitchGameMode(GameMode.CRUSADE);
        var texts = new List<string>();
        foreach (ChallengeTime challenge in sim.activeWorld.allChallenges.Cast<ChallengeTime>())
        {
            (sim.activeWorld.activeChallenge, challenge.totWave) = (challenge, 1);
            texts.AddRange([sim.GetWorldUpgradeDescription(), challenge.unlock.GetReqString(), challenge.unlock.GetReqSatisfiedString()]);
        }
        Assert.DoesNotContain(texts, text => (" " + Texts.Plain(text)).Contains(" 1 waves"));
    }

    [Fact]
    public void CopiesOfAHeroAreToldApart()
    {
        Battle battle = Start(Create(28), GameMode.CRUSADE);
        Assert.Equal(["BOMBERMAN", "THOUR", "BOMBERMAN0", "THOUR0", "BOMBERMAN1"], battle.world.heroes.Select(hero => hero.GetDistinctId()));
    }

    [Fact]
    public void BoughtTimePassesBeforeTheClockRunsAndSurvivesASave()
    {
        ChallengeTimeWave challenge = Create(0);
        Start(challenge, GameMode.CRUSADE).Empower(0);
        challenge.AddTimeShield(0.4f / challenge.dur);
        challenge.Update(1);
        Assert.Equal((0f, 0.6f), (challenge.timeShield, MathF.Round(challenge.timeCounter, 3)));

        challenge.timeCounter = 0;
        challenge.AddTimeShield(0.25f);
        challenge.LoadTimePassed(challenge.GetTimePassed());
        Assert.Equal((0f, 45f), (challenge.timeCounter, challenge.timeShield));
    }

    [Theory]
    [InlineData(21, 150)]
    [InlineData(28, 174)]
    public void ARestoredWavePastTheTableKeepsTheLastPower(int number, double power)
    {
        ChallengeTimeWave challenge = Create(number);
        Start(challenge, GameMode.CRUSADE);
        challenge.LoadTotWave(90);
        Assert.Equal(power, challenge.GetEnemyPower(90));
    }

    [Fact]
    public void UpgradeListsHaveTheirLengthAndGrowth()
    {
        int[] counts = [0, 0, 5, 7, 18, 11, 60, 0, 200, 2, 0, 13, 103, 0, 2, 30, 20, 0, 21, 25, 9, 5, 39, 10, 80, 6, 16, 2, 6, 15];
        Assert.Equal(counts, TimeChallengeTable.ROWS.Select(row => row.createUpgrades().Count));
        var total = new ChallengeUpgradesTotal();
        total.Init();
        World world = Start(Create(22), GameMode.CRUSADE).world;
        foreach (ChallengeUpgrade upgrade in world.activeChallenge.allUpgrades)
            upgrade.Apply(world, total);
        Assert.Equal(Math.Pow(0.5, 5) * Math.Pow(0.25, 5) * Math.Pow(0.1, 5) * Math.Pow(0.01, 4), total.goldFactor, 1e-25);
    }

    [Fact]
    public void EveryRiftOfTheRiftWorldCanBeWonAndLost()
    {
        var haste = new BuffDataAttackSpeed() { dur = float.PositiveInfinity, attackSpeedAdd = 4, reloadSpeedAdd = 4 };
        for (int i = 0; i < CreateRifts().Count; i++)
        {
            var rift = (ChallengeRift)CreateRifts()[i];
            Battle battle = Start(rift, GameMode.RIFT).Empower(1e120, 1e200);
            battle.world.heroes.ForEach(hero => hero.AddBuff(haste, 0, false));
            battle.RunUntil(() => rift.state != Challenge.State.ACTION, rift.dur * 4, 0.1f);
            Assert.True(rift.HasWon(), $"{i} ended at wave {rift.totWave} of {rift.targetTotWaveNo}");

            // Some rifts turn the heroes' health into harm.
            rift = (ChallengeRift)CreateRifts()[i];
            battle = Start(rift, GameMode.RIFT).Empower(0, 1e-100);
            battle.RunUntil(() => rift.state != Challenge.State.ACTION, rift.dur + 2, 0.5f);
            Assert.True(rift.HasLost(), i.ToString());
        }
    }

    private static List<Challenge> CreateRifts()
    {
        var world = new World();
        RiftFactory.FillRiftWorld(world);
        return world.allChallenges;
    }

    private static ChallengeRift CreateRift() => new()
    {
        id = 10,
        dur = 300,
        targetTotWaveNo = 20,
        isBossRift = true,
        numHeroesMin = 3,
        hasRing = true,
        baseEnemyPower = 20,
        allEnvironments =
        [
            new Environment(Environment.Bg.RIFT_DUNGEON, [EnemyFactory.CreateEnemy("WOLF", true)], [EnemyFactory.CreateEnemy("BOSS ELF", true)], null, null),
        ],
    };

    [Fact]
    public void ARiftIsWonWithItsBestTimeAndEarnsDrafts()
    {
        ChallengeRift rift = CreateRift();
        Battle battle = Start(rift, GameMode.RIFT).Empower(1e100);
        Assert.All(battle.world.heroes, hero => Assert.Equal(rift.heroStartLevel, hero.level));
        battle.RunUntil(() => rift.totWave == 10);
        Assert.Equal([3, 1], new[] { battle.Enemies.Count(enemy => enemy.IsAlive()), battle.Enemies.Count(enemy => enemy.GetName() == "BOSS ELF") });
        battle.RunUntil(rift.HasWon);
        Assert.Equal(rift.timeCounter, rift.finishingRecord);
        Assert.Equal((int)(rift.timeCounter / 45), rift.numCharmSelection);
    }

    [Fact]
    public void ARiftIsLostWhenItsTimeIsUp()
    {
        ChallengeRift rift = CreateRift();
        Battle battle = Start(rift, GameMode.RIFT).Empower(0);
        battle.RunUntil(() => rift.state != Challenge.State.ACTION, 301, 0.25f);
        Assert.True(rift.HasLost() && double.IsPositiveInfinity(rift.finishingRecord));
        Assert.Equal(1, battle.world.sameRiftChallengeLoseCount);
    }
}
