using System.Reflection;
using Engine.Host;

namespace Simulation;

// From a save back to the game. The steps build on each other, so their order matters.
public partial class Simulator
{
    private const double QUALITY_OF_EARLY_COLLECTORS = 400000;

    /// <summary>What the last restore had to leave out. One bad entry costs that entry, not the game.</summary>
    public readonly List<string> skippedEntries = [];

    // Every save has these; a text that lacks one is no save.
    private static readonly FieldInfo[] REQUIRED_FIELDS = FindRequiredFields();

    public void InitLoad(SaveData saveData)
    {
        foreach (FieldInfo field in REQUIRED_FIELDS)
        {
            if (field.GetValue(saveData) == null)
                throw new InvalidDataException("The save lacks " + field.Name + ".");
        }

        Try("a table", () => skippedEntries.AddRange(SaveTables.FindLost(saveData)));
        InitCommon();
        Language language = SaveLoadManager.ConvertLanguage(saveData.languageSelected);
        // The game may come from a machine that knows more letters, and go back there.
        if (!LM.CanWrite(language))
            LM.languageElsewhere = language;
        else if (saveData.languageSelected != 0)
            LM.SelectLanguage(language);
        lastSaveTime = GetTime(saveData.saveTime, "the time of saving").Ticks;
        activeWorld = worldStandard;
        Try("the shown mode", () => SwitchGameMode(SaveLoadManager.ConvertGameMode(saveData.currentGameMode)));
        RestoreAccounts(saveData);
        RestoreCharms(saveData);
        RestoreUnlocks(saveData);
        RestoreActiveChallenges(saveData);
        int[] artifactPositions = RestoreArtifacts(saveData);
        RestoreCollections(saveData);
        // What a boss carries and how long he stays is settled when he appears.
        UpdateUniversalTotalBonus();
        RestoreWorlds(saveData);
        RestoreRunningRift(saveData);
        // Every game has them, and one without a ring is never saved.
        UnlockFirstTeam();
        unlockedHeroIds.UnionWith(saveData.unlockedHeroIds);
        unlockedTotemIds.UnionWith(saveData.unlockedTotemIds);
        newHeroIconSelectedHeroIds = saveData.newHeroIconSelectedHeroIds;
        // How long fallen heroes still lie depends on what they wear.
        RestoreTrinkets(saveData);
        RestoreDiscoveredEffects(saveData);
        RestoreTotemsAndHeroes(saveData);
        RestoreOptions(saveData);
        RestoreShop(saveData);
        artifactsPinned = Renumber(saveData.artifactsPinned, artifactPositions);
        RestoreQuestsAndMines(saveData);
        OnArtifactsChanged();
        RestoreCharmProgress(saveData);
        CollectPrestigeUnlock();
        foreach (World world in allWorlds)
        {
            // Even one that is over would revive the fallen faster in the first step, which is a long one.
            if (world.shieldTimeToAdd > 0f)
                world.StartShield(world.shieldTimeToAdd);
            world.shieldTimeToAdd = 0f;
        }

        RestoreRiftRecords(saveData);
    }

    private static FieldInfo[] FindRequiredFields()
    {
        var nullability = new NullabilityInfoContext();
        return Array.FindAll(
            typeof(SaveData).GetFields(),
            field => !field.FieldType.IsValueType && nullability.Create(field).ReadState == NullabilityState.NotNull);
    }

    private void Try(string what, Action restore)
    {
        try
        {
            restore();
        }
        catch (Exception e)
        {
            Skip(what, e.Message);
        }
    }

    private void Skip(string what, string reason)
    {
        skippedEntries.Add(what);
        Log.Warning("Left out of the save: " + what + ": " + reason);
    }

    private DateTime GetTime(long ticks, string what)
    {
        if (ticks >= 0 && ticks <= DateTime.MaxValue.Ticks)
            return new DateTime(ticks);
        Skip(what, ticks.ToString());
        return DateTime.MinValue;
    }

    private void RestoreAccounts(SaveData saveData)
    {
        numPrestiges = saveData.numPrestiges;
        isMerchantUnlocked = saveData.isMerchantUnlocked;
        hasCompass = saveData.hasCompass;
        hasDailies = saveData.hasDailies;
        maxStagePrestigedAt = saveData.maxStagePrestigedAt;
        lootpackFreeLastOpenTime = GetTime(saveData.lootpackFreeLastOpenTime, "the free pack's time");
        lootpackFreeLastOpenTimeServer = GetTime(saveData.lootpackFreeLastOpenTimeServer, "the free pack's server time");
        lastCappedWatchedTime = GetTime(saveData.lastCappedWatchedTime, "the last video's time");
        lastOfferEndTime = GetTime(saveData.lastOfferEndTime, "the last offer's end");
        lastRiftOfferEndTime = GetTime(saveData.lastRiftOfferEndTime, "the last rift offer's end");
        mythstones.SetAmountForLoading(saveData.mythstones);
        scraps.SetAmountForLoading(saveData.scraps);
        credits.SetAmountForLoading(saveData.credits);
        tokens.SetAmountForLoading(saveData.tokens);
        aeons.SetAmountForLoading(saveData.aeon);
    }

    private void RestoreCharms(SaveData saveData)
    {
        foreach ((int id, CharmLevelStatusSerializable status) in saveData.charmStatus ?? [])
        {
            Try("charm " + id, () =>
            {
                CharmEffectData charm = allCharmEffects[id];
                charm.level = Math.Clamp(status.lvl, -1, charm.baseData.maxLevel - 1);
                charm.unspendDuplicates = Math.Max(0, status.usdupe);
            });
        }

        foreach (int id in saveData.newLabelledCharms ?? [])
            Try("the mark of charm " + id, () => allCharmEffects[id].isNew = true);
        if (saveData.flashOfferBundle != null)
            Try("the flash offers", () => RestoreFlashOffers(saveData.flashOfferBundle));
        worldRift.autoSkillDistribute = saveData.riftAutoSkillDistribute;
    }

    // Without them the shop makes new ones.
    private void RestoreFlashOffers(FlashOfferBundleSerializable saved)
    {
        int numCharms = saved.offers.Count(offer => offer.type == FlashOffer.Type.CHARM && allCharmEffects.ContainsKey(offer.charmId));
        if (numCharms != FlashOfferBundle.NUM_OFFERS)
            throw new InvalidDataException($"{numCharms} of them sell a charm.");
        flashOfferBundle = SaveLoadManager.ConvertFlashOfferBundle(saved);
    }

    // The rewards were given when the unlocks were collected; only slots are counted anew.
    private void RestoreUnlocks(SaveData saveData)
    {
        numArtifactSlotsMythical = 0;
        numTrinketSlots = 0;
        foreach (uint id in saveData.collectedUnlockIds)
        {
            Try("unlock " + id, () =>
            {
                Unlock unlock = GetUnlock(id);
                unlock.isCollected = true;
                if (unlock.reward is UnlockRewardMythicalArtifactSlot mythical)
                    numArtifactSlotsMythical += mythical.numSlotsToUnlock;
                else if (unlock.reward is UnlockRewardTrinketSlots trinket)
                    numTrinketSlots += trinket.numSlotsToUnlock;
                if (unlock.GetTimeChallengeIfExists() is { } challenge)
                    challenge.state = Challenge.State.WON;
            });
        }
    }

    /// <returns>Where each saved artifact now stands; -1 for one left out.</returns>
    private int[] RestoreArtifacts(SaveData saveData)
    {
        numArtifactSlots = Math.Clamp(saveData.numArtifactSlots, INITIAL_NUM_ARTIFACT_SLOTS, MAX_NUM_ARTIFACT_SLOTS);
        int[] positions = new int[saveData.artifacts.Count];
        for (int i = 0; i < positions.Length; i++)
        {
            int saved = i;
            positions[i] = -1;
            Try("artifact " + i, () =>
            {
                Artifact artifact = SaveLoadManager.ConvertArtifact(saveData.artifacts[saved]);
                if (saveData.artifactForcedDisableds != null && saveData.artifactForcedDisableds.Contains(saved))
                    artifact.TryDisable();
                positions[saved] = artifacts.Count;
                artifacts.Add(artifact);
            });
        }

        return positions;
    }

    private static List<int> Renumber(List<int>? saved, int[] positions)
    {
        var renumbered = new List<int>();
        foreach (int i in saved ?? [])
        {
            if (i >= 0 && i < positions.Length && positions[i] >= 0)
                renumbered.Add(positions[i]);
        }

        return renumbered;
    }

    private void RestoreCollections(SaveData saveData)
    {
        foreach ((string id, int level) in saveData.boughtGearLevels)
            Try("gear " + id, () => boughtGears.Add(new Gear(GetGearData(id), Math.Clamp(level, 0, GearData.NUM_LEVELS - 1))));
        foreach (string id in saveData.boughtRunes)
            Try("rune " + id, () => boughtRunes.Add(GetRune(id)));
        foreach (int id in saveData.boughtHeroSkins ?? [])
            Try("skin " + id, () => AddBoughtSkin(GetSkinData(id)));
        foreach (int id in saveData.newHeroSkins ?? [])
            Try("the mark of skin " + id, () => GetSkinData(id).isNew = false);
        foreach (int id in saveData.revealedSkins ?? [])
            Try("the reveal of skin " + id, () => GetSkinData(id).isRevealed = true);
        foreach ((string totemId, HashSet<string> runeIds) in saveData.wornRunes)
        {
            foreach (string runeId in runeIds)
                Try("worn rune " + runeId, () => wornRunes[totemId].Add(GetRune(runeId)));
        }
    }

    // Saves that know nothing of discoveries: who had collected that much had seen every common effect.
    private void RestoreDiscoveredEffects(SaveData saveData)
    {
        if (saveData.udae != null)
        {
            saveData.udae.Remove(ArtifactEffectType.QuickWaveAfterBoss);
            unusedDiscoveredArtifactEffetcs = saveData.udae;
        }
        else if (GetArtifactTotalQuality() >= QUALITY_OF_EARLY_COLLECTORS)
        {
            foreach (ArtifactEffectType type in Utility.GetEnumList<ArtifactEffectType>())
            {
                if (type != ArtifactEffectType.QuickWaveAfterBoss && !Artifact.IsArtifactEffectIsLegendary(type))
                    unusedDiscoveredArtifactEffetcs.Add(type);
            }

            CleanDiscoveredArtifactEffetcs(artifacts);
        }
    }

    private void RestoreOptions(SaveData saveData)
    {
        prefers30Fps = saveData.prefers30Fps;
        appNeverSleep = saveData.sleep;
        scientificNotation = saveData.snot;
        secondaryCdUi = saveData.scd;
        compassDisabled = saveData.compassDisabled;
        setSoundsMute = saveData.soundsMute;
        setMusicMute = saveData.musicMute;
        skillOneTapUpgrade = saveData.skillOneTapUpgrade;
        askedForRate = saveData.askedForRate;
        if (!askedForRate && unlockedHeroIds.Contains(HeroIds.SAM))
            shouldAskForRate = true;
        GameMath.NOTATION_STYLE = scientificNotation ? GameMath.NotationStyle.SCIENTIFIC : GameMath.NotationStyle.CLASSIC;
        if (saveData.wasWatchingAd && RewardedAdManager.inst is { canGiveCrashReward: true } ads)
        {
            Try("the reward of a video", () =>
            {
                worldStandard.adRewardCurrencyType = SaveLoadManager.ConvertCurrencyType(saveData.adRewardCurrencyType);
                worldStandard.adRewardAmount = saveData.adRewardAmount;
                ads.canGiveCrashReward = false;
                // Free gems are paid in every mode and in the hub; the dragon with the other rewards knows only the adventure.
                ads.shouldGiveRewardCapped = worldStandard.adRewardCurrencyType == CurrencyType.CREDITS
                    && worldStandard.adRewardAmount == PlayfabManager.titleData.freeCreditsAmount;
                ads.shouldGiveReward = !ads.shouldGiveRewardCapped;
            });
        }

        PlayfabManager.allPlayfabIds ??= [];
        foreach (string id in saveData.allPlayfabIds ?? [])
        {
            if (!PlayfabManager.allPlayfabIds.Contains(id))
                PlayfabManager.allPlayfabIds.Add(id);
        }
    }

    private void RestoreTrinkets(SaveData saveData)
    {
        allTrinkets = [];
        List<TrinketSerializable> saved = saveData.trinkets ?? [];
        hasEverOwnedATrinket = saveData.hasEverOwnedATrinket || saved.Count > 0;
        var trinkets = new Trinket?[saved.Count];
        for (int i = 0; i < saved.Count; i++)
        {
            int position = i;
            Try("trinket " + i, () =>
            {
                trinkets[position] = SaveLoadManager.ConvertTrinket(saved[position]);
                allTrinkets.Add(trinkets[position]!);
            });
        }

        foreach (HeroDataBase hero in allHeroes)
        {
            hero.trinket = saveData.heroTrinkets != null && saveData.heroTrinkets.TryGetValue(hero.id, out int i) && i >= 0 && i < trinkets.Length
                ? trinkets[i]
                : null;
            if (saveData.heroTrinketTimers != null && saveData.heroTrinketTimers.TryGetValue(hero.id, out float timer))
                hero.trinketEquipTimer = timer;
        }
    }

    private void RestoreShop(SaveData saveData)
    {
        Try("the shop's offer", () => shopPackOffer = SaveLoadManager.GetShopPack(saveData));
        lastShopPackOffer = saveData.lastShopPackOffer;
        numTrinketPacks = saveData.numTrinketPacks;
        numCharmPacks = saveData.numCharmPacks;
        ShopPackStarter.appeared = saveData.spsa;
        ShopPackStarter.appearedBefore = saveData.spsab;
        ShopPackStarter.purchased = saveData.spsp;
        ShopPackThreePijama.appeared = saveData.sptpa;
        ShopPackXmas.purchased = saveData.spxp;
        ShopPackBigGem.appeared = saveData.spbga;
        ShopPackBigGemTwo.appeared = saveData.spbgta;
        ShopPackRiftOffer01.appeared = saveData.spro01a;
        ShopPackRiftOffer01.purchased = saveData.spro01p;
        ShopPackRiftOffer02.appeared = saveData.spro02a;
        ShopPackRiftOffer02.purchased = saveData.spro02p;
        ShopPackRiftOffer03.appeared = saveData.spro03a;
        ShopPackRiftOffer03.purchased = saveData.spro03p;
        foreach ((int number, bool isCollected) in saveData.achiColls ?? [])
            Try("achievement " + number, () => achievementCollecteds[SaveLoadManager.ConvertAchievementId(number)] = isCollected);
    }

    private void RestoreQuestsAndMines(SaveData saveData)
    {
        Try("the token mine", () => SaveLoadManager.SetMine(mineToken, saveData.mineToken));
        Try("the scrap mine", () => SaveLoadManager.SetMine(mineScrap, saveData.mineScrap));
        Try("the daily quest", () => dailyQuest = SaveLoadManager.ConvertDailyQuest(saveData.daily));
        if (dailyQuest != null)
            dailyQuest.progress = saveData.dailyProgress;
        lastDailyQuest = saveData.lastDaily;
        dailySkipCount = Math.Max(0, saveData.dailySkip);
        isSkinsEverClicked = saveData.isSkinsEverClicked;
        dailyQuestCollectedTime = GetTime(saveData.dailyTime, "the last daily quest's time");
        numCandyQuestCompleted = saveData.numCandyQuest;
        numCandyQuestAnniversaryCompleted = saveData.numCandyAnQuest;
        riftRestRewardCollectedTime = GetTime(saveData.riftTime, "the rest bonus's time");
        prestigeRunTimer = saveData.prestigeRunTime;
        lastPrestigeRunstats = saveData.lastPrestigeRun;
        riftQuestDustCollected = saveData.riftQuestDustCollected;
        hasRiftQuest = saveData.hasRiftQuest;
        Try("the event quest", () => questOfUpdate = SaveLoadManager.ConvertQuestOfUpdate(saveData.qou));
        completedQuestOfUpdates = saveData.completedQOUs ?? [];
        failedQuestOfUpdates = saveData.failedQOUs ?? [];
    }

    // A player who has prestiged needs no milestone to be allowed to.
    private void CollectPrestigeUnlock()
    {
        if (numPrestiges > 0)
            TryCollectUnlockReward(GetUnlock(UnlockIds.PRESTIGE));
    }

    private void RestoreRiftRecords(SaveData saveData)
    {
        if (saveData.cardPackCounters != null)
            CharmDataBase.NotOpenedCounters = saveData.cardPackCounters;
        foreach (Challenge challenge in worldRift.allChallenges)
        {
            if (challenge is ChallengeRift rift && saveData.riftRecords != null && saveData.riftRecords.TryGetValue(rift.id, out double record))
                rift.finishingRecord = record;
        }

        numCharmPacksOpened = saveData.numCharmPacksOpened;
        riftDiscoveryIndex = Math.Clamp(saveData.riftDiscoveryIndex, 0, maxRiftDiscoveryIndex);
        numRiftQuestsCompleted = saveData.numRiftQuestsCompleted;
    }
}
