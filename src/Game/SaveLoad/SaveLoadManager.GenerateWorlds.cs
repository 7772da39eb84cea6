namespace SaveLoad;

public static partial class SaveLoadManager
{
    private static void WriteWorlds(SaveData data, Simulator sim)
    {
        data.unlockedWorldIds = [];
        data.merchantItemLevels = [];
        data.worldsChallengeStates = [];
        data.worldsChallengeTimePassed = [];
        data.worldsGold = [];
        data.worldsOfflineGold = [];
        data.worldsOfflineWaves = [];
        data.worldsTotWave = [];
        data.worldsMaxStageReached = [];
        data.worldsMaxHeroLevelReached = [];
        data.worldsNumBoughtWorldUpgrades = [];
        data.worldsBoughtHeroes = [];
        data.worldsDuplicatedHeroes = [];
        data.worldsBoughtTotems = [];
        data.worldsNumMerchantItemsUsed = [];
        data.worldMerchantUseStates = [];
        data.worldsActiveCharms = [];
        data.worldsDiscardedCharms = [];
        data.worldsCharmBuffStates = [];
        data.worldsCharmSelectionNums = [];
        data.worldsCharmSelectionTimers = [];
        foreach (World world in sim.allWorlds)
        {
            string id = world.GetId();
            if (world.IsModeUnlocked())
                data.unlockedWorldIds.Add(id);
            foreach (MerchantItem item in world.merchantItems)
                data.merchantItemLevels[item.GetId()] = item.level;
            data.worldsMaxStageReached.Add(id, world.maxStageReached);
            data.worldsMaxHeroLevelReached.Add(id, world.maxHeroLevelReached);
            if (world.IsRaining())
                WriteEndedRun(data, world, id);
            else
                WriteRun(data, world, id);
        }
    }

    private static void WriteRun(SaveData data, World world, string id)
    {
        Challenge challenge = world.activeChallenge;
        data.worldsChallengeStates.Add(id, ConvertChallengeState(challenge.state));
        if (challenge is ChallengeTime timed)
            data.worldsChallengeTimePassed.Add(id, timed.GetTimePassed());
        if (challenge.HasWaveProgression())
            data.worldsTotWave.Add(id, challenge.GetTotWaveToSave());
        data.worldsNumBoughtWorldUpgrades.Add(id, challenge.totalGainedUpgrades.numBought);
        data.worldsGold.Add(id, world.gold.GetAmount());
        data.worldsOfflineGold.Add(id, world.offlineGold);
        data.worldsOfflineWaves.Add(id, world.offlineWaveProgression);
        if (world.totem is { } totem)
            data.worldsBoughtTotems.Add(id, totem.GetId());
        data.worldsBoughtHeroes.Add(id, [.. world.heroes.Select(hero => hero.GetId())]);
        data.worldsDuplicatedHeroes.Add(id, [.. world.heroes.Select(hero => hero.IsDuplicate())]);
        data.worldsNumMerchantItemsUsed.Add(id, world.merchantItems.ToDictionary(item => item.GetId(), item => item.numUsed));
        data.worldMerchantUseStates.Add(id, world.GetRunningItems());
        if (challenge is not ChallengeRift { state: Challenge.State.ACTION } rift)
            return;
        data.worldsActiveCharms!.Add(id, [.. rift.activeCharmEffects.Select(charm => charm.baseData.id)]);
        data.worldsCharmBuffStates!.Add(id, [.. rift.charmBuffs.Select(buff => buff.progress)]);
        data.worldsDiscardedCharms!.Add(id, [.. rift.discardedCharms]);
        data.worldsCharmSelectionNums!.Add(id, rift.numCharmSelection);
        data.worldsCharmSelectionTimers!.Add(id, rift.charmSelectionAddTimer);
    }

    /// <summary>The world as the end of its prize or prestige rain, or the duck of a defeat, will leave it: ready for the next challenge, with nothing in it.</summary>
    private static void WriteEndedRun(SaveData data, World world, string id)
    {
        data.worldsChallengeStates.Add(id, ConvertChallengeState(Challenge.State.SETUP));
        if (world.activeChallenge is ChallengeTime)
            data.worldsChallengeTimePassed.Add(id, 0f);
        if (world.activeChallenge.HasWaveProgression())
            data.worldsTotWave.Add(id, 0);
        data.worldsNumBoughtWorldUpgrades.Add(id, 0);
        data.worldsGold.Add(id, 0);
        data.worldsOfflineGold.Add(id, 0);
        data.worldsOfflineWaves.Add(id, 0);
        data.worldsBoughtHeroes.Add(id, []);
        data.worldsDuplicatedHeroes.Add(id, []);
        data.worldsNumMerchantItemsUsed.Add(id, world.merchantItems.ToDictionary(item => item.GetId(), _ => 0));
        data.worldMerchantUseStates.Add(id, new WorldMerchantUseState());
    }

    private static void WriteRifts(SaveData data, Simulator sim)
    {
        World world = sim.GetWorld(GameMode.RIFT);
        data.activeRiftChallengeId = GetNextRift(sim, world).id;
        data.riftAutoSkillDistribute = world.autoSkillDistribute;
        data.riftQuestDustCollected = sim.riftQuestDustCollected;
        data.hasRiftQuest = sim.hasRiftQuest;
        data.riftTime = sim.riftRestRewardCollectedTime.Ticks;
        data.riftDiscoveryIndex = sim.riftDiscoveryIndex;
        data.numRiftQuestsCompleted = sim.numRiftQuestsCompleted;
        data.riftRecords = [];
        foreach (Challenge challenge in world.allChallenges)
        {
            var rift = (ChallengeRift)challenge;
            if (rift.unlock.isCollected || !double.IsPositiveInfinity(rift.finishingRecord))
                data.riftRecords.Add(rift.id, rift.finishingRecord);
        }

        data.charmStatus = [];
        data.newLabelledCharms = [];
        foreach ((int id, CharmEffectData charm) in sim.allCharmEffects)
        {
            if (charm.IsLocked())
                continue;
            data.charmStatus.Add(id, ConvertCharmEffect(charm));
            if (charm.isNew)
                data.newLabelledCharms.Add(id);
        }
        data.cardPackCounters = [.. CharmDataBase.NotOpenedCounters];
        data.numCharmPacksOpened = sim.numCharmPacksOpened;
        data.flashOfferBundle = ConvertFlashOfferBundle(sim.flashOfferBundle);
    }

    /// <summary>The rift to play next: a first win moves on as soon as its prize has rained.</summary>
    private static ChallengeRift GetNextRift(Simulator sim, World world)
    {
        var rift = (ChallengeRift)world.activeChallenge;
        if (!world.isRainingGlory || !world.advanceToNextRiftAfterRainGlory)
            return rift;
        int next = world.allChallenges.IndexOf(rift) + 1;
        return next < world.allChallenges.Count
            && world.allChallenges[next] is ChallengeRift nextRift
            && sim.riftDiscoveryIndex >= nextRift.discoveryIndex
            ? nextRift
            : rift;
    }

    /// <summary>
    /// Adds what a world has earned but not handed over yet. The milestones and prices behind it are already settled,
    /// so a program that ends now would lose it.
    /// </summary>
    private static void AddUncollected(SaveData data, Simulator sim, World world)
    {
        Add(CurrencyType.MYTHSTONES, world.earnedMythstone);
        Add(CurrencyType.CREDITS, world.earnedCredit);
        Add(CurrencyType.TOKENS, world.earnedToken);
        Add(CurrencyType.SCRAPS, world.earnedScrap);
        Add(CurrencyType.AEONS, world.earnedAeon);
        Add(CurrencyType.TRINKET_BOX, world.earnedTrinketBoxes);
        double candies = world.earnedCandy;
        if (sim.hasRiftQuest)
            data.riftQuestDustCollected += world.earnedRiftPoints;
        foreach (Drop drop in world.drops)
        {
            if (drop is DropCurrency { currencyType: CurrencyType.CANDY } candy)
                candies += candy.amount;
            else if (drop is DropCurrency currency)
                Add(currency.currencyType, currency.amount);
        }
        foreach (CurrencyDragon dragon in world.currencyDragons)
        {
            if (!dragon.dropsSpawned)
                Add(dragon.dropCurrency, dragon.dropAmount);
        }
        if (sim.dailyQuest is DailyQuestCollectCandy)
            data.dailyProgress += (int)candies;
        // The next wave would count the stage, and the saved game is already in it. After a prestige there is none.
        if (sim.dailyQuest is DailyQuestPassStagesEasy or DailyQuestPassStagesHard && !world.isRainingGlory
            && world.activeChallenge is ChallengeStandard adventure && adventure.HasJustBeatenBoss())
            data.dailyProgress++;

        void Add(CurrencyType type, double amount)
        {
            switch (type)
            {
                case CurrencyType.GOLD:
                    if (!world.IsRaining())
                        data.worldsGold[world.GetId()] += amount;
                    break;
                case CurrencyType.SCRAPS:
                    data.scraps += amount;
                    break;
                case CurrencyType.MYTHSTONES:
                    data.mythstones += amount;
                    break;
                case CurrencyType.CREDITS:
                    data.credits += amount;
                    break;
                case CurrencyType.TOKENS:
                    data.tokens += amount;
                    break;
                case CurrencyType.AEONS:
                    data.aeon += amount;
                    break;
                case CurrencyType.TRINKET_BOX:
                    data.numTrinketPacks += (int)amount;
                    break;
                default:
                    throw new NotImplementedException(type.ToString());
            }
        }
    }
}
