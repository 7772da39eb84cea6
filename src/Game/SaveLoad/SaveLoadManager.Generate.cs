namespace SaveLoad;

// The record must survive the model's moving on and a restore into a second model, so it holds copies only.
public static partial class SaveLoadManager
{
    /// <summary>
    /// A new record of the model's state; reads the model and changes nothing. What is earned but still in the air
    /// counts as collected, and a world whose run has ended is written as it will stand after its rain.
    /// </summary>
    public static SaveData? GenerateSaveData(Simulator? sim, bool hasEverHadPlayfabTime, DateTime lastOfflineEarnedTime)
    {
        if (sim is null)
            return null;
        var data = new SaveData
        {
            gameVersion = Cheats.version,
            saveTime = GameMath.GetNow().Ticks,
            hasEverHadPlayfabTime = hasEverHadPlayfabTime,
            lastOfflineEarnedTime = lastOfflineEarnedTime.Ticks,
            languageSelected = ConvertLanguage(LM.languageElsewhere ?? LM.currentLanguage),
            currentGameMode = ConvertGameMode(sim.currentGameMode),
        };
        WriteAccount(data, sim);
        WriteCollections(data, sim);
        WriteWorlds(data, sim);
        WriteHeroDefinitions(data, sim);
        WriteFieldedUnits(data, sim);
        WriteTutorial(data);
        WriteStatistics(data);
        WriteOptions(data, sim);
        WriteAdReward(data, sim);
        WriteTrinkets(data, sim);
        WriteShopAndQuests(data, sim);
        WriteRifts(data, sim);
        foreach (World world in sim.allWorlds)
            AddUncollected(data, sim, world);
        return data;
    }

    private static void WriteAccount(SaveData data, Simulator sim)
    {
        data.numPrestiges = sim.numPrestiges;
        data.maxStagePrestigedAt = sim.maxStagePrestigedAt;
        data.isMerchantUnlocked = sim.isMerchantUnlocked;
        data.hasCompass = sim.hasCompass;
        data.hasDailies = sim.hasDailies;
        (data.mythstones, data.seedArtifact) = sim.GetMythstonesAndSeedToSave();
        data.scraps = sim.scraps.GetAmount();
        data.credits = sim.credits.GetAmount();
        data.tokens = sim.tokens.GetAmount();
        data.aeon = sim.aeons.GetAmount();
        data.lootpackFreeLastOpenTime = sim.lootpackFreeLastOpenTime.Ticks;
        data.lootpackFreeLastOpenTimeServer = sim.lootpackFreeLastOpenTimeServer.Ticks;
        data.lastCappedWatchedTime = sim.lastCappedWatchedTime.Ticks;
        data.collectedUnlockIds = sim.GetCollectedUnlockIds();
        data.prestigeRunTime = sim.prestigeRunTimer;
        if (sim.lastPrestigeRunstats is { } run)
            data.lastPrestigeRun = new PrestigeRunStat { playTime = run.playTime, mythStones = run.mythStones, stage = run.stage, wasMega = run.wasMega };

        data.seedLootpack = GameMath.seedLootpack;
        data.seedTrinket = GameMath.seedTrinket;
        data.seedCharmpack = GameMath.seedCharmpack;
        data.seedCharmdraft = GameMath.seedCharmdraft;

        data.allPlayfabIds = PlayfabManager.allPlayfabIds?.ToList();
        data.dontStoreAuth = Main.dontStoreAuthenticate;
        data.dontTryAuth = Main.dontTryAuth;
        data.dontAskAuth = Main.dontAskForAuthenticatingPopup;
    }

    private static void WriteCollections(SaveData data, Simulator sim)
    {
        data.unlockedHeroIds = [.. sim.unlockedHeroIds];
        data.unlockedTotemIds = [.. sim.unlockedTotemIds];
        data.newHeroIconSelectedHeroIds = [.. sim.newHeroIconSelectedHeroIds];
        data.udae = [.. sim.unusedDiscoveredArtifactEffetcs];

        data.numArtifactSlots = sim.numArtifactSlots;
        data.numArtifactSlotsMythical = sim.numArtifactSlotsMythical;
        data.artifacts = [];
        data.artifactForcedDisableds = [];
        foreach (Artifact artifact in sim.artifacts)
        {
            if (!artifact.IsEnabled())
                data.artifactForcedDisableds.Add(data.artifacts.Count);
            data.artifacts.Add(ConvertArtifact(artifact));
        }
        data.artifactsPinned = [.. sim.artifactsPinned];

        data.boughtGearLevels = [];
        foreach (Gear gear in sim.boughtGears)
            data.boughtGearLevels.Add(gear.GetId(), gear.level);

        data.boughtRunes = [.. sim.boughtRunes.Select(rune => rune.id)];
        data.wornRunes = [];
        foreach ((string totemId, List<Rune> runes) in sim.wornRunes)
            data.wornRunes.Add(totemId, [.. runes.Select(rune => rune.id)]);

        data.boughtHeroSkins = [.. sim.boughtSkins.Select(skin => skin.id)];
        data.newHeroSkins = [];
        data.revealedSkins = [];
        foreach (SkinData skin in sim.allSkins)
        {
            // Despite its name the set holds the skins that are no longer new.
            if (!skin.isNew)
                data.newHeroSkins.Add(skin.id);
            if (skin.isRevealed)
                data.revealedSkins.Add(skin.id);
        }
        data.isSkinsEverClicked = sim.isSkinsEverClicked;
    }

    private static void WriteHeroDefinitions(SaveData data, Simulator sim)
    {
        data.heroEvolveLevels = [];
        data.heroEquippedSkins = [];
        data.heroSkillBranchesEverUnlocked = [];
        foreach (HeroDataBase hero in sim.allHeroes)
        {
            data.heroEvolveLevels.Add(hero.id, hero.evolveLevel);
            data.heroSkillBranchesEverUnlocked.Add(hero.id, [.. hero.skillBranchesEverUnlocked]);
            data.heroEquippedSkins.Add(hero.id, hero.equippedSkin.id);
        }
    }

    private static void WriteFieldedUnits(SaveData data, Simulator sim)
    {
        data.totemLevels = [];
        data.totemXps = [];
        data.heroLevels = [];
        data.heroXps = [];
        data.heroNumUnspentSkillPoints = [];
        data.heroSkillTreesProgressGained = [];
        data.heroTillReviveTimes = [];
        data.heroHealthRatios = [];
        data.heroCostMultipliers = [];
        data.heroSkillCooldowns = [];
        data.heroGeneric = [];
        foreach (World world in sim.allWorlds)
        {
            if (world.IsRaining())
                continue;
            if (world.totem is { } totem)
            {
                data.totemLevels.Add(totem.GetId(), totem.level);
                data.totemXps.Add(totem.GetId(), totem.xp);
                data.heroGeneric.Add(totem.GetId(), totem.GetSaveDataGeneric());
            }
            foreach (Hero hero in world.heroes)
            {
                string key = hero.GetDistinctId();
                data.heroLevels.Add(key, hero.level);
                data.heroXps.Add(key, hero.xp);
                data.heroNumUnspentSkillPoints.Add(key, hero.numUnspentSkillPoints);
                data.heroSkillTreesProgressGained.Add(key, ConvertSkillTreeProgress(hero.skillTreeProgressGained));
                // Whom the last blow of this frame has felled lies down in the next one.
                bool hasJustFallen = !hero.IsAlive() && !hero.IsDead();
                data.heroTillReviveTimes.Add(key, hasJustFallen ? hero.GetReviveDuration() : hero.GetTillReviveTime());
                data.heroHealthRatios.Add(key, hero.healthRatio);
                data.heroSkillCooldowns.Add(key, hero.GetSkillCooldownsByTree());
                data.heroGeneric.Add(key, hero.GetSaveDataGeneric());
                data.heroCostMultipliers.Add(key, hero.costMultiplier);
            }
        }
    }

    private static void WriteStatistics(SaveData data)
    {
        data.playerStatLifeTime = (float)PlayerStats.lifeTime;
        data.playerStatNumLogins = PlayerStats.numLogins;
        data.playerStatSpentCredits = PlayerStats.spentCredits;
        data.playerStatSpentMyth = PlayerStats.spentMyth;
        data.playerStatSpentScraps = PlayerStats.spentScraps;
        data.playerStatSpentTokens = PlayerStats.spentTokens;
        data.playerStatSpentAeons = PlayerStats.spentAeons;
        data.playerStatNumAdDragonCatch = PlayerStats.numAdDragonCatch;
        data.playerStatNumAdDragonMiss = PlayerStats.numAdDragonMiss;
        data.playerStatNumAdAccept = PlayerStats.numAdAccept;
        data.playerStatNumAdCancel = PlayerStats.numAdCancel;
        data.playerStatNumFreeCredits = PlayerStats.numFreeCredits;
        data.playerStatNumTotTap = PlayerStats.numTotTap;
        data.playerStatNumUsedMerchantItems = new(PlayerStats.numUsedMerchantItems);
        data.iapsMade = PlayerStats.iapsMade?.ToList();
        data.numTrinketPacksOpened = PlayerStats.numTrinketPacksOpened;
        data.totalDailySkip = PlayerStats.numTotalDailySkip;
        data.totalDailyCompleted = PlayerStats.numTotalDailyCompleted;
        data.allTimeCharmPacksOpened = PlayerStats.allTimeCharmPacksOpened;
        data.allTimeFlashOffersPurchased = PlayerStats.allTimeFlashOffersPurchased;

        data.achievements = [];
        foreach ((string id, bool isEarned) in PlayerStats.GetAchievementsDict())
            data.achievements.Add(ConvertAchievementId(id), isEarned);
        data.achiColls = [];
        foreach ((string id, bool isCollected) in Simulator.achievementCollecteds)
            data.achiColls.Add(ConvertAchievementId(id), isCollected);
    }

    private static void WriteOptions(SaveData data, Simulator sim)
    {
        data.prefers30Fps = sim.prefers30Fps;
        data.sleep = sim.appNeverSleep;
        data.snot = sim.scientificNotation;
        data.scd = sim.secondaryCdUi;
        data.compassDisabled = sim.compassDisabled;
        data.soundsMute = sim.setSoundsMute;
        data.musicMute = sim.setMusicMute;
        data.skillOneTapUpgrade = sim.skillOneTapUpgrade;
        data.askedForRate = sim.askedForRate;

        data.notifOn = StoreManager.areNotificationsAllowed;
        data.notifAsked = StoreManager.askedToAllowNotifications;
        data.notifs = (StoreManager.mineNotifications ? 1 : 0)
            | (StoreManager.specialOffersNotifications ? 2 : 0)
            | (StoreManager.freeChestsNotifications ? 4 : 0)
            | (StoreManager.sideQuestNotifications ? 8 : 0);
    }

    /// <summary>A video that shows now, or whose reward waits to be collected, may still be owed when the program ends.</summary>
    private static void WriteAdReward(SaveData data, Simulator sim)
    {
        if (RewardedAdManager.inst is not { } ads)
            return;
        data.wasWatchingAd = ads.shouldGiveReward || ads.shouldGiveRewardCapped || (ads.IsWatchingAnyAd() && ads.hasBeenWatchingAdWithoutIntermission);
        if (ads.isWatchingAd || ads.shouldGiveReward)
        {
            data.adRewardCurrencyType = ConvertCurrencyType(sim.worldStandard.adRewardCurrencyType);
            data.adRewardAmount = sim.worldStandard.adRewardAmount;
        }
        else if (ads.isWatchingAdCapped || ads.shouldGiveRewardCapped)
        {
            data.adRewardCurrencyType = ConvertCurrencyType(CurrencyType.CREDITS);
            data.adRewardAmount = PlayfabManager.titleData.freeCreditsAmount;
        }
    }

    private static void WriteTrinkets(SaveData data, Simulator sim)
    {
        data.hasEverOwnedATrinket = sim.hasEverOwnedATrinket;
        data.trinkets = [.. sim.allTrinkets.Select(ConvertTrinket)];
        data.heroTrinkets = [];
        data.heroTrinketTimers = [];
        foreach (HeroDataBase hero in sim.allHeroes)
        {
            int position = hero.trinket is null ? -1 : sim.allTrinkets.IndexOf(hero.trinket);
            if (position >= 0)
                data.heroTrinkets.Add(hero.id, position);
            if (hero.trinketEquipTimer > 0f)
                data.heroTrinketTimers.Add(hero.id, hero.trinketEquipTimer);
        }
    }

    private static void WriteShopAndQuests(SaveData data, Simulator sim)
    {
        data.numTrinketPacks = sim.numTrinketPacks;
        data.numCharmPacks = sim.numCharmPacks;
        SetShopPack(data, sim.shopPackOffer, sim.lastShopPackOffer);
        data.lastOfferEndTime = sim.lastOfferEndTime.Ticks;
        data.lastRiftOfferEndTime = sim.lastRiftOfferEndTime.Ticks;

        data.mineToken = ConvertMine(sim.mineToken);
        data.mineScrap = ConvertMine(sim.mineScrap);

        data.daily = ConvertDailyQuest(sim.dailyQuest);
        data.dailyProgress = sim.dailyQuest?.progress ?? 0;
        data.lastDaily = sim.lastDailyQuest;
        data.dailySkip = sim.dailySkipCount;
        data.dailyTime = sim.dailyQuestCollectedTime.Ticks;
        data.numCandyQuest = sim.numCandyQuestCompleted;
        data.numCandyAnQuest = sim.numCandyQuestAnniversaryCompleted;

        data.qou = new QuestOfUpdateSerializable { type = ConvertQuestOfUpdate(sim.questOfUpdate) };
        if (sim.questOfUpdate is { } quest)
        {
            data.qou.progress = quest.progress;
            data.qou.startTime = quest.startTime.Ticks;
            data.qou.isExpired = quest.isExpired;
        }
        data.completedQOUs = [.. sim.completedQuestOfUpdates];
        data.failedQOUs = [.. sim.failedQuestOfUpdates];
    }
}
