namespace Tests;

public class AdventureTests
{
    [Fact]
    public void ABossThatIsNotBeatenInTimeLeavesAndWaitsForThePlayer()
    {
        Battle battle = Battle.Standard(HeroIds.THOUR).Empower(0);
        ChallengeStandard adventure = battle.Adventure;
        adventure.LoadTotWave(11);
        Assert.True(adventure.HasBoss() && adventure.GetBossTimeRatio() == 1);
        battle.Run(29.5f);
        Assert.Equal(11, adventure.totWave);
        battle.Run(1);
        Assert.True(adventure.totWave == 10 && adventure.hasComeFromBoss && adventure.GetBoss().IsLeaving());

        // The button may be pressed again before the boss is gone.
        adventure.LeaveBoss();
        Assert.Equal(10, adventure.totWave);

        Assert.True(adventure.CanGoToBoss());
        adventure.GoToBoss();
        Assert.True(adventure.totWave == 11 && adventure.IsThereAliveNonleavingBoss() && !adventure.CanGoToBoss());

        battle.Empower(1e9);
        battle.RunUntil(() => adventure.totWave == 12, 20);
        Assert.False(adventure.hasComeFromBoss);
    }

    /// <summary>Artifacts may skip the wave after the boss, and the save was skipped with it.</summary>
    [Fact]
    public void EveryStageThatIsWonIsSaved()
    {
        Battle battle = Battle.Standard(HeroIds.THOUR).Empower(1e9);
        battle.bonus.waveSkipChanceAdd = 1;
        battle.Adventure.LoadTotWave(11);
        battle.world.shouldSoftSave = false;
        battle.RunUntil(() => battle.Adventure.totWave > 11, 20);
        Assert.Equal((13, true), (battle.Adventure.totWave, battle.world.shouldSoftSave));
    }

    [Fact]
    public void ABeatenBossStillCountsAsTheWaveWhoseGoldSkillsTake()
    {
        Battle battle = Battle.Standard(HeroIds.THOUR).Empower(1e9);
        battle.Adventure.LoadTotWave(187);
        // Those who came with him fall later.
        Enemy boss = battle.Adventure.GetBoss();
        battle.world.DamageMain(null, boss, new Damage(1e100));
        battle.RunUntil(() => battle.Enemies.Count == 0, 20);
        Assert.Equal(boss.GetTotalLootToDrop(), battle.Adventure.GetTotalGoldOfWave());

        battle.Adventure.Reset();
        Assert.Equal(0, battle.Adventure.GetTotalGoldOfWave());
    }

    [Fact]
    public void WhoMakesRoomForTheBossCannotBeKilledAnyMore()
    {
        var battle = Battle.Standard();
        battle.Adventure.LoadTotWave(10);
        Enemy enemy = battle.AddPlainEnemy();
        battle.world.DamageFuture(battle.world.totem, enemy, new Damage(1e9), 0.1f);
        battle.Adventure.GoToBoss();
        battle.Run(0.2f);
        Assert.True(enemy.IsAlive());
        Assert.Empty(battle.world.futureDamages);
        Assert.Empty(battle.world.drops);
    }

    [Fact]
    public void AStrongPartyCrossesTheEnvironmentsAndGathersMythstones()
    {
        Battle battle = Battle.Standard(HeroIds.HORATIO, HeroIds.THOUR, HeroIds.VEXX, HeroIds.KIND_LENNY, HeroIds.SAM).Empower(1e100);
        ChallengeStandard adventure = battle.Adventure;
        adventure.LoadTotWave(219);
        Assert.Equal(Environment.Bg.VILLAGE, adventure.activeEnv.bg);
        battle.RunUntil(() => adventure.totWave > 220);
        Assert.Equal(Environment.Bg.FOREST, adventure.activeEnv.bg);
        battle.RunUntil(() => adventure.totWave == 275, 300);
        Assert.True(adventure.HasEpicBoss() && adventure.GetBoss().mythstone > 0);
        Assert.False(adventure.CanPrestigeNowExceptRainingGlory());
        battle.RunUntil(adventure.CanPrestigeNowExceptRainingGlory, 300);
        Assert.True(battle.Enemies.Count <= 10);
    }

    [Theory]
    [InlineData(331, 30)]
    [InlineData(441, 47)]
    [InlineData(550, 67)]
    [InlineData(1100, 316)]
    [InlineData(2201, 3512)]
    public void APrestigePaysByStage(int totWave, double mythstones)
    {
        var battle = Battle.Standard();
        battle.Adventure.totWave = totWave;
        Assert.Equal(mythstones, battle.Adventure.GetNumMythstonesOnPrestigePure());
        battle.bonus.prestigeMythFactor = 3;
        Assert.Equal(mythstones * 2, battle.Adventure.GetNumMythstonesOnPrestigeArtifactBonus());
    }

    [Theory]
    [InlineData(0, 5, 283.6)]
    [InlineData(3, 20, 51770)]
    [InlineData(39, 200, 7.084e31)]
    [InlineData(40, 205, 3.007e32)]
    [InlineData(69, 350, 1.773e54)]
    [InlineData(70, 360, 1.882e54)]
    [InlineData(80, 460, 1.332e68)]
    [InlineData(134, 1000, 5.963e143)]
    public void WorldUpgradesHaveTheirStageAndPrice(int index, int stage, double cost)
    {
        List<ChallengeUpgrade> upgrades = StandardUpgrades.Create();
        Assert.Equal((135, stage), (upgrades.Count, upgrades[index].stageReq));
        Assert.Equal(cost, upgrades[index].cost, cost * 1e-3);
    }

    [Fact]
    public void APrestigeForgetsTheBoughtUpgrades()
    {
        var battle = Battle.Standard(HeroIds.HORATIO);
        ChallengeStandard adventure = battle.Adventure;
        battle.Hero.healthRatio = 0.1;
        adventure.allUpgrades[0].Apply(battle.world, adventure.totalGainedUpgrades);
        adventure.allUpgrades[3].Apply(battle.world, adventure.totalGainedUpgrades);
        battle.Hero.UpdateStats(0);
        Assert.Equal((2000d, 1d, 1), (battle.Hero.GetHealthMax(), battle.Hero.healthRatio, battle.Hero.numUnspentSkillPoints));
        adventure.Prestige();
        Assert.Equal((1d, 0, Challenge.State.SETUP), (adventure.totalGainedUpgrades.healthFactor, adventure.totalGainedUpgrades.skillPointsAdd, adventure.state));
    }
}
