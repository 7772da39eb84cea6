using achievements;
using DevTools;
using Engine.Host;

namespace Tests;

public sealed class ProgressionTests
{
    private readonly Simulator sim;

    public ProgressionTests()
    {
        Log.IsEnabled = false;
        sim = new AutoPlayer(1).sim;
    }

    [Fact]
    public void EveryTextCanBeReadInEveryLanguage()
    {
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        GameMath.InitStrings();
        foreach (Language language in LM.availableLanguages)
        {
            LM.SelectLanguage(language);
            var texts = new List<string?>();
            foreach (World world in sim.allWorlds)
            {
                foreach (Unlock unlock in world.unlocks.Append(world.unlockMode ?? world.unlocks[0]))
                    texts.AddRange([unlock.GetReqString(), unlock.GetReqStringLessDetail(), unlock.GetReqStringEvenLessDetail(), unlock.GetReqSatisfiedString(), unlock.GetRewardString(), unlock.GetRewardedString()]);
                foreach (MerchantItem item in world.merchantItems)
                    texts.AddRange([item.GetTitleString(), item.GetDescriptionString(sim), item.GetSecondaryDescriptionString(sim), item.GetNumLeftString()]);
            }

            for (int code = 1; code <= 31; code++)
                texts.Add(SaveLoadManager.ConvertDailyQuest(code)!.GetQuestString());
            for (int code = 1; code <= 12; code++)
                texts.Add(SaveLoadManager.ConvertShopPack(code)!.GetName());
            texts.AddRange([.. sim.lootpacks.Select(pack => pack.GetName()), sim.shopPackTrinket.GetName(), sim.shopPackCharm.GetName()]);
            texts.AddRange([QuestOfUpdate.GetQuestName(QuestOfUpdateIds.Anniversary01), QuestOfUpdate.GetQuestDesc(QuestOfUpdateIds.Anniversary01)]);
            Assert.All(texts, text => Assert.DoesNotMatch("#[A-Z]+_|\\{", text ?? ""));
        }
    }

    [Fact]
    public void TheFirstOfferIsForBeginnersAndFarStagesPushOthersOut()
    {
        TutorialManager.shopTab = TutorialManager.ShopTab.FIN;
        sim.Update(0.05f, null, null);
        Assert.IsType<ShopPackStarter>(sim.shopPackOffer);
        Assert.Equal(172800, sim.shopPackOffer.GetTotalTime());

        sim.worldStandard.maxStageReached = 300;
        for (int i = 0; i < 500 && sim.shopPackOffer is not ShopPackBigGem; i++)
        {
            // The question asked in every step has the same answer as the list made for a draw.
            Assert.Equal(ShopPack.GetAllAvailableTimedOffers(sim).Exists(pack => pack.ShouldOverrideExisting(sim)), ShopPack.IsAnyOfferOverriding(sim));
            sim.Update(0.05f, null, null);
        }

        Assert.IsType<ShopPackBigGem>(sim.shopPackOffer);
        Assert.False(ShopPack.IsAnyOfferOverriding(sim));
    }

    /// <summary>The first offer is one for money, which nobody can pay without a store.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheShopsBadgeCountsAnOfferThatCanBeBoughtUntilItEnds(bool isOpen)
    {
        Outside.Store = new FakeStore(isOpen, true);
        TutorialManager.shopTab = TutorialManager.ShopTab.FIN;
        sim.Update(0.05f, null, null);
        int withOffer = sim.GetNumNotificationsShop();
        TrustedTime.Increment(sim.shopPackOffer!.GetTotalTime() + 1.0);
        sim.Update(0.05f, null, null);
        Assert.Null(sim.shopPackOffer);
        Assert.Equal(isOpen ? 1 : 0, withOffer - sim.GetNumNotificationsShop());
    }

    /// <summary>Packs hold only runes of rings that the player has.</summary>
    [Fact]
    public void RunesAreOfferedWhenAllOfThemCanBeDelivered()
    {
        ShopPackStarter.appeared = true;
        var offer = new ShopPackRune();
        for (int i = 0; i < sim.allRunes.Count && offer.CanAppear(sim); i++)
        {
            sim.OpenLootpack(offer);
            Assert.Equal(3, sim.lootDropRunes!.Count);
        }

        Assert.False(offer.CanAppear(sim));
        Assert.NotEmpty(sim.GetAllBuyableRunes());
        sim.UnlockAllTotems();
        Assert.True(offer.CanAppear(sim));
    }

    /// <summary>Packs leave out what the player has and what milestones will bring.</summary>
    [Fact]
    public void EveryRuneComesOnce()
    {
        sim.UnlockAllTotems();
        for (int i = 0; i < sim.allRunes.Count; i++)
            sim.OpenLootpack(new ShopPackRune());
        foreach (Unlock unlock in sim.worldStandard.unlocks.Where(unlock => unlock.HasRewardOfType(typeof(UnlockRewardRune))))
            unlock.GiveReward(sim);
        Assert.Equal(sim.allRunes.Select(rune => rune.id).Order(), sim.boughtRunes.Select(rune => rune.id).Order());
    }

    /// <summary>A rune takes the place of one of them.</summary>
    [Fact]
    public void APackHoldsAsManyGearsAsItLists()
    {
        var pack = new ShopPackLootpackEpic();
        var counts = new SortedSet<int>();
        while (sim.CanAnyRuneDropFromLootpack())
        {
            Assert.Equal("5 - 6", sim.GetLootpackGearCountString(pack));
            sim.OpenLootpack(pack);
            counts.Add(sim.lootDropGears!.Count);
        }

        Assert.Equal([5, 6], counts);
        Assert.Equal("6", sim.GetLootpackGearCountString(pack));
    }

    [Fact]
    public void AnOfferHoldsWhatItLists()
    {
        (LootType Type, Currency Purse)[] purses = [(LootType.CREDITS, sim.credits), (LootType.TOKENS, sim.tokens), (LootType.SCRAPS, sim.scraps)];
        Assert.All(Kinds.CreateAll<ShopPack>().Where(offer => offer.isIAP), offer =>
        {
            foreach ((_, Currency purse) in purses)
                purse.InitZero();
            sim.shopPackOffer = offer;
            sim.OpenLootpack(offer);
            Assert.Null(sim.shopPackOffer);
            foreach ((LootType type, Currency purse) in purses)
                Assert.Equal(sim.GetLootpackSelectDescription(offer, type), GameMath.GetDoubleString(purse.GetAmount()));
        });
    }

    /// <summary>What is done by then waits for the player.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheEventQuestEndsWithItsDays(bool isDone)
    {
        var quest = new QuestOfUpdateAnniversary01();
        sim.questOfUpdate = quest;
        TrustedTime.Init(quest.endDate.AddSeconds(-1));
        sim.Update(0f, null, null);
        Assert.Same(quest, sim.questOfUpdate);
        sim.worldStandard.activeChallenge.LoadTotWave(4000);
        if (isDone)
            sim.TryPrestige(false);
        TrustedTime.Increment(2);
        sim.Update(0f, null, null);
        Assert.Equal((isDone, isDone), (quest.IsCompleted(), sim.HasQuestOfUpdate()));
    }

    [Theory]
    [InlineData(true, true, 1300)]
    [InlineData(true, false, 0)]
    [InlineData(false, true, 0)]
    public void OnlyWhatTheStoreHasSoldIsDelivered(bool isOpen, bool isConfirmed, double credits)
    {
        Outside.Store = new FakeStore(isOpen, isConfirmed);
        Outside.Preferences = new();
        Main.instance = new Main { sim = sim };
        var offer = new ShopPackStarter();
        sim.shopPackOffer = offer;
        UiManager.isPurchasing = true;
        bool? answer = null;
        Purchases.Buy(offer.iapIndex, false, new DropPosition(), isBought => answer = isBought);
        Assert.Equal(credits > 0, answer);
        Assert.False(UiManager.isPurchasing);
        Assert.Equal(credits, sim.credits.GetAmount());
        Assert.Equal(credits > 0, ShopPackStarter.purchased);
        Assert.Equal(credits > 0 ? null : offer, sim.shopPackOffer);
        Assert.Equal(credits > 0, SaveLoadManager.HasSave());
    }

    [Fact]
    public void MerchantItemsWaitForTheirMilestones()
    {
        string[] Sold() => [.. sim.allWorlds.SelectMany(world => world.merchantItems).Where(item => item.IsUnlocked()).Select(item => item.GetId())];
        Assert.Equal([MerchantItemIds.GOLD_PACK, MerchantItemIds.POWER_UP], Sold());
        sim.GetUnlock(UnlockIds.MERCHANT_CLOCK).GiveReward(sim);
        Assert.Equal([MerchantItemIds.GOLD_PACK, MerchantItemIds.POWER_UP, MerchantItemIds.CLOCK], Sold());
        foreach (Unlock unlock in sim.allWorlds.SelectMany(world => world.unlocks).Where(unlock => unlock.HasRewardOfType(typeof(UnlockRewardMerchantItem))))
            unlock.GiveReward(sim);
        Assert.All(sim.allWorlds.SelectMany(world => world.merchantItems), item => Assert.True(item.IsUnlocked(), $"No milestone unlocks {item.GetId()}."));
    }

    [Fact]
    public void TheNextSideQuestIsADifferentOne()
    {
        sim.UnlockAllHeroes();
        Assert.Equal(29, DailyQuest.GetAllAvailable(sim).Count);
        for (int last = 1; last <= 8; last++)
        {
            sim.lastDailyQuest = last;
            string task = SaveLoadManager.ConvertDailyQuest(last)!.GetQuestString();
            List<DailyQuest> next = DailyQuest.GetAllAvailable(sim);
            Assert.Equal(27, next.Count);
            Assert.DoesNotContain(next, quest => quest.GetQuestString() == task);
        }
    }

    [Fact]
    public void AchievementsAreEarnedOnceAndReportedInOrder()
    {
        var reports = new FakeGameService();
        Outside.GameService = reports;
        StoreManager.authState = StoreManager.AuthState.COMPLETED_SUCCESS;
        PlayerStats.Initialize();
        PlayerStats.OnArtifactsQualityChange(60000);
        PlayerStats.OnArtifactsQualityChange(60000);
        Assert.Equal([34, 33, 32, 31], reports.ids.ConvertAll(SaveLoadManager.ConvertAchievementId));

        // The player sees the full bar at once, so the reward has to be there as well.
        reports.ids.Clear();
        sim.mythstones.Increment(1e300);
        sim.artifacts = [Artifact.CreateMythical([], 0)];
        while (sim.GetArtifactTotalQuality() < AchievementProgress.ARTIFACT_QUALITY_5 && sim.artifacts[0].CanUpgrade())
            sim.TryUpgradeMythicalArtifact(0);
        Assert.Equal([35], reports.ids.ConvertAll(SaveLoadManager.ConvertAchievementId));

        reports.ids.Clear();
        PlayerStats.numTotTap = 0;
        for (int i = 0; i < 2001; i++)
            PlayerStats.OnTap();
        Assert.Equal([1], reports.ids.ConvertAll(SaveLoadManager.ConvertAchievementId));

        reports.ids.Clear();
        for (int i = 0; i < 11; i++)
        {
            sim.allHeroes[i].evolveLevel = 2;
            PlayerStats.OnHeroEvolve(sim.allHeroes);
        }

        Assert.Equal([16, 17, 21, 22], reports.ids.ConvertAll(SaveLoadManager.ConvertAchievementId));
    }

    private sealed class FakeStore(bool isOpen, bool isConfirmed) : IStore
    {
        public bool IsAvailable => isOpen;

        public string GetPrice(string productId) => "1.00";

        public void Buy(string productId, Action<bool> onAnswer) => onAnswer(isConfirmed);
    }

    private sealed class FakeGameService : IGameService
    {
        public readonly List<string> ids = [];

        public void Authenticate(Action<bool, string> onAnswer) => onAnswer(true, "");

        public void GetServerAuthCode(Action<string> onAnswer) => onAnswer("");

        public void ReportProgress(string achievementId, double percent, Action<bool> onAnswer) => ids.Add(achievementId);

        public void ReportScore(long score, string leaderboardId, Action<bool> onAnswer) => onAnswer(true);

        public void LoadAchievements(Action<IReadOnlyList<PlatformAchievement>?> onAnswer) => onAnswer([]);

        public void ShowAchievements()
        {
        }

        public void ShowLeaderboard()
        {
        }
    }
}
