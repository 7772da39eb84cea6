using DevTools;
using Engine.Host;

namespace Tests;

public sealed class PlayerActionTests
{
    private readonly AutoPlayer player;
    private readonly Simulator sim;

    public PlayerActionTests()
    {
        Log.IsEnabled = false;
        player = new AutoPlayer(1);
        sim = player.sim;
    }

    private void FieldHero(int index)
    {
        sim.worldStandard.gold.Increment(1e6);
        sim.TryBuyNewHero(sim.allHeroes[index]);
    }

    [Theory]
    [InlineData(0f, 0)]
    [InlineData(1f, 2)]
    public void TheRunesOfAPackTakeThePlaceOfOneGear(float runeChance, int numRunes)
    {
        ShopPack pack = sim.lootpacks[2];
        pack.numRunes = 2;
        pack.runeChance = runeChance;
        sim.TryOpenLootpack(pack);
        Assert.Null(sim.lootDropGears);

        sim.credits.Increment(pack.cost);
        sim.TryOpenLootpack(pack);
        Assert.Equal((0, numRunes), (sim.credits.GetAmount(), sim.boughtRunes.Count));
        Assert.All(sim.boughtRunes, rune => Assert.Equal(TotemIds.LIGHTNING, rune.belongsTo.id));
        Assert.Equal(numRunes > 0 ? 5 : 6, sim.lootDropGears!.Select(gear => gear.data).Distinct().Count());
        Assert.Equal(sim.lootDropGears!.Count, sim.boughtGears.Count);
    }

    [Fact]
    public void EvolvingNeedsAllThreeGearsAndBringsTheNextSkin()
    {
        FieldHero(0);
        HeroDataBase hero = sim.allHeroes[0];
        sim.scraps.Increment(1000);
        List<GearData> gears = sim.GetHeroGears(hero);
        sim.boughtGears.AddRange([new Gear(gears[0], 1), new Gear(gears[1], 0)]);
        sim.TryEvolveHero(hero.id);
        Assert.Equal(0, hero.evolveLevel);

        sim.boughtGears.Add(new Gear(gears[2], 3));
        sim.TryEvolveHero(hero.id);
        sim.TryEvolveHero(hero.id);
        Assert.Equal((1, 980), (hero.evolveLevel, sim.scraps.GetAmount()));
        Assert.True(sim.IsSkinBought(sim.GetHeroEvolveSkin(hero.id, 1)));
        Assert.False(sim.IsSkinBought(sim.GetHeroEvolveSkin(hero.id, 2)));
    }

    [Fact]
    public void ATrinketHasOneWearerWhoKeepsItForAWhile()
    {
        sim.allTrinkets.AddRange([Trinket.GetRandom(), Trinket.GetRandom()]);
        (HeroDataBase first, HeroDataBase second) = (sim.allHeroes[0], sim.allHeroes[1]);
        sim.TryEquipUnequipTrinket(sim.allTrinkets[0], first);
        sim.TryEquipUnequipTrinket(sim.allTrinkets[1], first);
        Assert.Same(sim.allTrinkets[0], first.trinket);

        sim.TryEquipUnequipTrinket(sim.allTrinkets[0], second);
        Assert.Equal((null, sim.allTrinkets[0]), (first.trinket, second.trinket));

        sim.TryEquipUnequipTrinket(sim.allTrinkets[0], second);
        Assert.Null(second.trinket);
        for (int i = 0; i < 61; i++)
            sim.Update(1f, null, null);
        sim.TryEquipUnequipTrinket(sim.allTrinkets[1], first);
        Assert.Same(sim.allTrinkets[1], first.trinket);
    }

    [Fact]
    public void ACharmPackBringsWhatWasShownAndADraftStaysUntilACardIsTaken()
    {
        sim.numCharmPacks = 20;
        for (int i = 0; i < 20; i++)
        {
            CharmDuplicate shown = sim.GetRandomCharmPackPreview();
            int copies = shown.charmData.unspendDuplicates;
            sim.OpenCharmPack();
            Assert.Equal(shown.count, shown.charmData.unspendDuplicates - copies);
        }

        sim.UnlockGameMode(GameMode.RIFT);
        sim.TrySwitchGameMode(GameMode.RIFT);
        var rift = (ChallengeRift)sim.worldRift.activeChallenge;
        sim.TryToPickNextCharmEffects();
        List<CharmEffectData> draft = rift.nextCharmDraftEffects!;
        Assert.Equal(3, draft.Distinct().Count());
        sim.TryToPickNextCharmEffects();
        Assert.Equal(draft, rift.nextCharmDraftEffects);

        int seed = GameMath.seedCharmdraft;
        sim.TryToClaimCharm(1);
        Assert.NotEqual(seed, GameMath.seedCharmdraft);
        Assert.Equal([draft[1]], rift.activeCharmEffects);
        Assert.Equal([draft[0].baseData.id, draft[2].baseData.id], rift.discardedCharms);
    }

    [Fact]
    public void ADraftWithoutAnyCharmToChooseFromStaysToBeHad()
    {
        sim.UnlockGameMode(GameMode.RIFT);
        sim.TrySwitchGameMode(GameMode.RIFT);
        var rift = (ChallengeRift)sim.worldRift.activeChallenge;
        rift.numCharmSelection = 1;
        sim.GetAllCharms().ForEach(charm => charm.level = -1);
        new UiCommandGetNextCharmDraft().Apply(sim);
        sim.TryToClaimCharm(0);
        Assert.Equal((false, 1), (sim.isActiveWorldPaused, rift.numCharmSelection));

        sim.GetAllCharms()[0].level = 0;
        new UiCommandGetNextCharmDraft().Apply(sim);
        sim.TryToClaimCharm(0);
        Assert.Equal((true, 0), (sim.isActiveWorldPaused, rift.numCharmSelection));
    }

    [Fact]
    public void ARerollChangesTheCollectionOnlyWhenACandidateIsChosen()
    {
        sim.mythstones.Increment(1e9);
        while (sim.TryCraftNewArtifact(false))
        {
        }

        Artifact owned = sim.artifacts[2];
        sim.TryPinArtifact(owned);
        sim.TryRerollArtifact(owned, -1);
        sim.TryToRerollInHand(0);
        sim.TryToRerollInHand(1);
        Artifact chosen = sim.GetArtifactOnHand(0)!;
        Assert.Same(owned, sim.artifacts[2]);
        Assert.NotSame(owned, chosen);

        sim.TryToSelectArtifact(0);
        Assert.Same(chosen, sim.artifacts[2]);
        Assert.Equal((4, -1, 2), (sim.artifacts.Count, sim.rerolledArtifactIndex, sim.IsArtifactPinned(chosen)));
        Assert.Null(sim.GetArtifactOnHand(1));
    }

    [Fact]
    public void ClosingPaysWhatIsInTheAirAndEndsTheRun()
    {
        FieldHero(0);
        World world = sim.worldStandard;
        world.activeChallenge.LoadTotWave(400);
        double mythstones = sim.GetNumMythstonesOnPrestige(false);
        sim.TryPrestige(false);
        world.RainTrinketPacks(3);
        sim.dailyQuest = new DailyQuestCollectCandy();
        world.drops.Add(new DropCurrency(CurrencyType.CANDY, 2));
        sim.PrepareForCloseAndSave();
        Assert.Equal(mythstones, sim.mythstones.GetAmount(), 6);
        Assert.Equal((3, 2), (sim.numTrinketPacks, sim.dailyQuest.progress));
        Assert.Equal((0, 0, Challenge.State.SETUP), (world.heroes.Count, world.activeChallenge.GetTotWave(), world.activeChallenge.state));
    }

    /// <summary>A time challenge or a rift that nobody watches stands still, and so would what was bought there.</summary>
    [Fact]
    public void WhatFallsInAChallengeIsPaidWhenItIsLeft()
    {
        sim.UnlockGameMode(GameMode.CRUSADE);
        sim.TrySwitchGameMode(GameMode.CRUSADE);
        sim.activeWorld.RainTrinketPacks(3);
        sim.TrySwitchGameMode(GameMode.STANDARD);
        sim.Update(0.05f, null, null);
        Assert.Equal(3, sim.numTrinketPacks);
    }

    [Fact]
    public void APurchaseUnderWayKeepsItsOffer()
    {
        sim.Update(0f, null, null);
        ShopPack offer = sim.shopPackOffer!;
        TrustedTime.Increment(offer.GetTotalTime() - 1);
        sim.Update(0f, null, null);
        Assert.Same(offer, sim.shopPackOffer);
        TrustedTime.Increment(2);
        UiManager.isPurchasing = true;
        sim.Update(0f, null, null);
        Assert.Same(offer, sim.shopPackOffer);

        UiManager.isPurchasing = false;
        sim.Update(0f, null, null);
        Assert.Null(sim.shopPackOffer);
        TrustedTime.Increment(ShopPack.TIME_BETWEEN_SHOP_OFFERS);
        sim.Update(0f, null, null);
        Assert.Null(sim.shopPackOffer);
        TrustedTime.Increment(1);
        sim.Update(0f, null, null);
        Assert.NotNull(sim.shopPackOffer);
    }

    [Fact]
    public void ThePrestigeLeadsFurtherInTheSameTime()
    {
        int minutes = 0;
        for (; !sim.CanPrestigeNow(); minutes++)
        {
            Assert.True(minutes < 60, "It is out of reach.");
            player.Play(60f);
        }

        sim.TryPrestige(false);
        int stage = sim.worldStandard.maxStageReached;
        player.Play(60f * minutes);
        Assert.InRange(sim.worldStandard.maxStageReached, stage + 3, 2 * stage);
    }
}
