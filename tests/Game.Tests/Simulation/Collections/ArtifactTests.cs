namespace Tests;

public class ArtifactTests
{
    private const int MAX_OWNED = 45;

    private readonly UniversalTotalBonus totals = new();

    public ArtifactTests() => totals.Init();

    /// <summary>Draws against a collection that grows, loses its oldest pieces to new ones and starts over.</summary>
    [Theory]
    [InlineData(50_000)]
    public void ACollectionNeverExceedsItsCapsAndComesBackWithItsSeed(int numDraws)
    {
        GameMath.seedArtifact = 12345;
        double first = DrawAll(numDraws);
        GameMath.seedArtifact = 12345;
        Assert.Equal(first, DrawAll(numDraws));
    }

    private double DrawAll(int numDraws)
    {
        List<Artifact> owned = [];
        double[] qualities = [1, 50, 400, 2000, 5000, 12000, 25000, 60000, 150000, 600000];
        double sum = 0;
        for (int i = 0; i < numDraws; i++)
        {
            // The quality changes slower than the collection, so that each size meets each quality.
            totals.qpIncrease = i / 500 % 3 * 350000;
            if (i % 200 == 0)
                owned.Clear();
            else if (owned.Count == MAX_OWNED)
                owned.RemoveAt(0);
            var artifact = Artifact.CreateRandom(qualities[i / 200 % qualities.Length], owned, totals);
            Assert.InRange(artifact.effects.Count, 1, 7);
            foreach (ArtifactEffect effect in artifact.effects)
            {
                // Rounding may give half a step more than is left.
                if (effect.IsLimited() && effect.GetAmount() > effect.GetAmountAllowed(owned) + GetHalfStep(effect))
                    Assert.Fail($"{effect.GetEffectTypeSelf()} {effect.GetAmount()} of {effect.GetAmountAllowed(owned)}");
            }

            owned.Add(artifact);
            sum += artifact.GetQuality();
        }

        return sum;
    }

    private static double GetHalfStep(ArtifactEffect effect) => effect.GetEffectTypeSelf() switch
    {
        ArtifactEffectType.GoldOffline or ArtifactEffectType.BossTime or ArtifactEffectType.AutoTapTime
            or ArtifactEffectType.ShieldDuration or ArtifactEffectType.HorseshoeDuration => 0.0501,
        _ => 0.000501,
    };

    [Fact]
    public void AStoredSeedKeepsGivingTheSameArtifact()
    {
        Artifact old = Create((ArtifactEffectType.HealthHero, 1000));
        GameMath.seedArtifact = 7;
        string[] drawn = [.. Enumerable.Range(0, 3).Select(_ => Describe(Artifact.CreateRandom(3000, [old], totals)))];
        Assert.Equal(
            ["TimeWarpSpeed 0.422, TimeWarpDuration 75.972, Damage 38.7", "HeroLevelReqForSkill 5", "AutoTapTime 334.8, BossTime 30.1"],
            drawn);
    }

    private static string Describe(Artifact artifact) =>
        string.Join(", ", artifact.effects.Select(effect => $"{effect.GetEffectTypeSelf()} {Math.Round(effect.GetAmount(), 4)}"));

    [Fact]
    public void TheFirstArtifactIsAllDamage()
    {
        var artifact = Artifact.CreateRandom(1, [], totals);
        Assert.Equal(ArtifactEffectType.Damage, Assert.Single(artifact.effects).GetEffectTypeSelf());
        Assert.InRange(artifact.GetQuality(), 1, 30);
    }

    /// <summary>A rest that reaches a single kind was once shared between several, and the draw never ended.</summary>
    [Fact]
    public void ATinyRestOfQualityDoesNotHoldUpTheGame()
    {
        List<Artifact> old = [Create((ArtifactEffectType.HealthHero, 1000))];
        totals.qpIncrease = 3 - Artifact.ARTIFACT_QP_MAX;
        for (int i = 0; i < 1000; i++)
            Assert.InRange(Artifact.CreateRandom(100, old, totals).effects.Count, 1, 3);
    }

    // Whether an amount is rounded in single or in double precision, or cut, decides its last digit.
    [Theory]
    [InlineData(ArtifactEffectType.CritChanceHero, 1234, 0.123f)]
    [InlineData(ArtifactEffectType.GoldChest, 333, 0.832f)]
    [InlineData(ArtifactEffectType.GoldBoss, 1000, 1.5)]
    [InlineData(ArtifactEffectType.Gold, 50, 1.2)]
    [InlineData(ArtifactEffectType.GoldOffline, 2000, 8)]
    [InlineData(ArtifactEffectType.Damage, 101, 2.5)]
    [InlineData(ArtifactEffectType.HealthHero, 7, 0.5)]
    [InlineData(ArtifactEffectType.EpicBossDropMythstone, 9999, 99)]
    [InlineData(ArtifactEffectType.HeroLevelReqForSkill, 1428, 1)]
    [InlineData(ArtifactEffectType.TimeWarpDuration, 1234, 111.06f)]
    [InlineData(ArtifactEffectType.AutoTapTime, 1234, 246.8f)]
    [InlineData(ArtifactEffectType.QuickWaveAfterBoss, 9000, 1)]
    public void QualityBecomesAnAmount(ArtifactEffectType type, double quality, double amount)
    {
        ArtifactEffect effect = Artifact.GetEffect(type).GetCopy();
        effect.SetQuality(quality);
        Assert.Equal(amount, effect.GetAmount());
    }

    [Fact]
    public void EveryPassReadsWhatTheOneBeforeHasSummed()
    {
        Artifact common = Create((ArtifactEffectType.Damage, 0.5), (ArtifactEffectType.HealthHero, 2));
        Artifact rarer = Create((ArtifactEffectType.Damage, 0.5), (ArtifactEffectType.CostHeroUpgrade, 0.3));
        var sim = new Simulator() { artifacts = [common, rarer, Mythical(ArtifactEffectType.ArtifactEfficiency), Mythical(ArtifactEffectType.CorpusImperium)] };
        sim.UpdateArtifactBonuses(totals);
        Assert.Equal(1 + 0.5 * 1.35 + 0.5, totals.damageFactor, 1e-9);
        Assert.Equal(0.7, totals.costHeroUpgradeFactor, 1e-9);
        Assert.Equal((1 + 2 * 1.35) * 1.25, totals.healthHeroFactor, 1e-9);
        Assert.Equal(20 + 30 + 20 + 750 + 2 * 5000, totals.totalArtifactQuality, 1e-6);
        Assert.Equal((ArtifactEffectCategory.HEALTH, 0), (common.GetCategoryType(), common.GetLevel()));
    }

    [Fact]
    public void AMythicalArtifactIsSwitchedOffAndKeepsItsQuality()
    {
        Artifact artifact = Mythical(ArtifactEffectType.AutoUpgrade, 89);
        Assert.Equal(2.1e8, artifact.GetUpgradeCost());
        artifact.Upgrade();
        Assert.Equal(8.8e8, artifact.GetUpgradeCost());
        artifact.TryDisable();
        artifact.Apply(totals);
        Assert.Equal((0, 455000, "91/110"), (totals.autoUpgradeMaxCost, artifact.GetQuality(), artifact.GetMythicalLevelStringSimple()));
        artifact.TryEnable();
        artifact.Apply(totals);
        Assert.Equal(1e111, totals.autoUpgradeMaxCost);

        Artifact fixedOne = Mythical(ArtifactEffectType.QualityPoint, 500);
        fixedOne.TryDisable();
        Assert.True(fixedOne.IsEnabled() && fixedOne.IsLegendaryPlusMaxRanked() && !fixedOne.CanUpgrade());
        Assert.Equal(2.4e7, fixedOne.GetQuality());
    }

    [Fact]
    public void AllEighteenMythicalArtifactsComeOnceAndTheGearOneByTheNinth()
    {
        List<Artifact> owned = [];
        for (int i = 0; i < 18; i++)
            owned.Add(Artifact.CreateMythical(owned, i));
        List<ArtifactEffectType> types = [.. owned.Select(artifact => artifact.effects[0].GetEffectTypeSelf())];
        Assert.Equal(18, types.Distinct().Count());
        Assert.InRange(types.IndexOf(ArtifactEffectType.GearMultiplier), 0, 8);
    }

    [Theory]
    [InlineData(100, 50)]
    [InlineData(10000, 5000)]
    [InlineData(15000, 11400)]
    [InlineData(30000, 120600)]
    [InlineData(200000, 5e7)]
    public void RerollsGetDear(double quality, double cost) =>
        Assert.Equal(cost, Create((ArtifactEffectType.Damage, quality / 40)).GetRerollCost(), 1e-6);

    [Fact]
    public void EveryEffectCanBeReadAtEveryRankInEveryLanguage()
    {
        Texts.Load();
        var skip = (ArtifactEffectMythical)Artifact.GetEffect(ArtifactEffectType.StageSkipChance);
        Assert.Equal("26% (+1%) chance to ride past a whole stage, but never past an epic boss. Runs up to stage 155 (+5).", Texts.Plain(skip.GetString(0)));
        Assert.Equal("90% chance to ride past a whole stage, but never past an epic boss. Runs up to stage 820.", Texts.Plain(skip.GetString(129)));
        var idle = (ArtifactEffectMythical)Artifact.GetEffect(ArtifactEffectType.IdleGoldGain);
        Assert.EndsWith("until you tap.", idle.GetString(89));
        Assert.EndsWith("even while you tap.", idle.GetString(90));
        Assert.Equal("-30%", Create((ArtifactEffectType.FreePackCooldown, 0.3)).effects[0].GetAmountString());
        Texts.AssertInEveryLanguage(() => Enum.GetValues<ArtifactEffectType>().SelectMany(type => Artifact.GetEffect(type) switch
        {
            ArtifactEffectMythical mythical => Enumerable.Range(0, mythical.GetMaxRank() + 1).Select(mythical.GetString).Append(mythical.GetName()),
            var effect => [effect.GetStringSelf()],
        }));
    }

    private static Artifact Create(params (ArtifactEffectType Type, double Amount)[] effects)
    {
        var artifact = new Artifact();
        foreach ((ArtifactEffectType type, double amount) in effects)
        {
            ArtifactEffect effect = Artifact.GetEffect(type).GetCopy();
            effect.Restore(amount);
            artifact.effects.Add(effect);
        }

        return artifact;
    }

    private static Artifact Mythical(ArtifactEffectType type, int rank = 0) => Create((type, rank));
}
