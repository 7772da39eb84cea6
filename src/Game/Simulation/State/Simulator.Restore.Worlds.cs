using Engine.Host;

namespace Simulation;

public partial class Simulator
{
    private void RestoreActiveChallenges(SaveData saveData)
    {
        Challenge? crusade = worldCrusade.allChallenges.Find(challenge => challenge.state != Challenge.State.WON);
        if (crusade != null)
        {
            worldCrusade.activeChallenge = crusade;
            crusade.Init(worldCrusade);
        }
        else
        {
            Log.Message("No active crusade challenge left.");
            worldCrusade.isCompleted = true;
        }

        Challenge? rift = worldRift.allChallenges.Find(challenge => ((ChallengeRift)challenge).id == saveData.activeRiftChallengeId);
        if (rift == null)
        {
            Log.Message("No active rift challenge left.");
            rift = worldRift.allChallenges[0];
        }

        worldRift.activeChallenge = rift;
        rift.Init(worldRift);
    }

    private void RestoreWorlds(SaveData saveData)
    {
        foreach (World world in allWorlds)
        {
            string id = world.GetId();
            Try("the merchant of world " + id, () => RestoreMerchant(saveData, world, id));
            if (saveData.unlockedWorldIds.Contains(id))
                UnlockGameMode(world);
            Try("the challenge of world " + id, () => RestoreChallenge(saveData, world, id));
            world.gold.SetAmountForLoading(saveData.worldsGold.GetValueOrDefault(id));
            world.offlineGold = saveData.worldsOfflineGold.GetValueOrDefault(id);
            world.offlineWaveProgression = saveData.worldsOfflineWaves.GetValueOrDefault(id);
            world.maxStageReached = saveData.worldsMaxStageReached.GetValueOrDefault(id);
            world.maxHeroLevelReached = saveData.worldsMaxHeroLevelReached.GetValueOrDefault(id);
            if (saveData.worldsNumBoughtWorldUpgrades.TryGetValue(id, out int numUpgrades))
                Try("the upgrades of world " + id, () => world.RefreshChallengeUpgrades(numUpgrades));
        }
    }

    private static void RestoreMerchant(SaveData saveData, World world, string id)
    {
        Dictionary<string, int>? numUsed = saveData.worldsNumMerchantItemsUsed.GetValueOrDefault(id);
        foreach (MerchantItem item in world.merchantItems)
        {
            if (saveData.merchantItemLevels.TryGetValue(item.GetId(), out int level))
                item.level = level;
            if (numUsed != null)
                item.numUsed = numUsed.GetValueOrDefault(item.GetId());
        }

        if (saveData.worldMerchantUseStates.TryGetValue(id, out WorldMerchantUseState? uses))
            world.SetRunningItems(uses);
    }

    private static void RestoreChallenge(SaveData saveData, World world, string id)
    {
        Challenge challenge = world.activeChallenge;
        // Who has not begun has no wave to bring back.
        if (saveData.worldsTotWave.TryGetValue(id, out int wave) && wave > 0)
            challenge.LoadTotWave(wave);
        challenge.state = saveData.worldsChallengeStates.TryGetValue(id, out int state)
            ? SaveLoadManager.ConvertChallengeState(state)
            : Challenge.State.SETUP;
        // Nobody fights any more behind the result.
        if (challenge is ChallengeTime { state: Challenge.State.WON or Challenge.State.LOST })
            challenge.enemies.Clear();
        if (challenge is ChallengeTime time && saveData.worldsChallengeTimePassed.TryGetValue(id, out float timePassed))
            time.LoadTimePassed(timePassed);
    }

    private void RestoreRunningRift(SaveData saveData)
    {
        if (worldRift.activeChallenge is not ChallengeRift { state: Challenge.State.ACTION } rift)
            return;
        string id = worldRift.GetId();
        if (saveData.worldsCharmBuffStates != null && saveData.worldsActiveCharms != null && saveData.worldsActiveCharms.TryGetValue(id, out List<int>? charms))
        {
            foreach (int charmId in charms)
                Try("running charm " + charmId, () => rift.LoadCharm(allCharmEffects[charmId]));
            rift.ApplyAllCharmEffects();
        }

        if (saveData.worldsDiscardedCharms != null && saveData.worldsDiscardedCharms.TryGetValue(id, out List<int>? discarded))
            rift.discardedCharms.AddRange(discarded);
        if (saveData.worldsCharmSelectionNums != null && saveData.worldsCharmSelectionTimers != null)
        {
            rift.numCharmSelection = saveData.worldsCharmSelectionNums.GetValueOrDefault(id, rift.numCharmSelection);
            rift.charmSelectionAddTimer = saveData.worldsCharmSelectionTimers.GetValueOrDefault(id, rift.charmSelectionAddTimer);
        }
    }

    // A charged charm fires in the next step, and the player's bonuses have to count by then.
    private void RestoreCharmProgress(SaveData saveData)
    {
        if (worldRift.activeChallenge is not ChallengeRift rift || saveData.worldsCharmBuffStates == null)
            return;
        List<float> progress = saveData.worldsCharmBuffStates.GetValueOrDefault(worldRift.GetId(), []);
        for (int i = 0; i < Math.Min(progress.Count, rift.charmBuffs.Count); i++)
            rift.charmBuffs[i].progress = progress[i];
    }

    private void RestoreTotemsAndHeroes(SaveData saveData)
    {
        foreach (World world in allWorlds)
        {
            string id = world.GetId();
            if (saveData.worldsBoughtTotems.TryGetValue(id, out string? totemId))
                Try("ring " + totemId, () => LoadTotem(GetTotemDataBase(totemId), world));
            if (world.activeChallenge.state != Challenge.State.SETUP && saveData.worldsBoughtHeroes.TryGetValue(id, out List<string>? heroIds))
            {
                foreach (string heroId in heroIds)
                    Try("hero " + heroId, () => world.LoadNewHero(GetHeroDataBase(heroId), boughtGears));
            }

            if (world.totem != null)
            {
                Try("the level of a ring", () => RestoreTotemLevel(saveData, world.totem));
                RestoreCounters(saveData, world.totem, world.totem.GetId());
                world.totem.Refresh();
            }
        }

        RestoreHeroDefinitions(saveData);
        foreach (World world in allWorlds)
        {
            foreach (Hero hero in world.heroes)
            {
                string key = hero.GetDistinctId();
                Try("the progress of hero " + key, () => RestoreHero(saveData, hero, key));
                hero.Refresh();
                if (saveData.heroSkillCooldowns.TryGetValue(key, out List<float>? cooldowns))
                    Try("the cooldowns of hero " + key, () => hero.LoadSkillCooldowns(cooldowns));
            }
        }

        foreach (World world in allWorlds)
        {
            // No whole step: the heroes would fight in a game that is only half there.
            world.UpdateBuffEffect(0f, false);
            world.UpdateRiftEffects(0f);
            // The wave was there before them.
            world.activeChallenge.OnNewEnemies();
        }

        foreach (World world in allWorlds)
        {
            foreach (Hero hero in world.heroes)
                RestoreHeroState(saveData, hero);
        }
    }

    private static void RestoreTotemLevel(SaveData saveData, Totem totem)
    {
        if (saveData.totemXps.TryGetValue(totem.GetId(), out int xp))
        {
            totem.level = Math.Clamp(saveData.totemLevels[totem.GetId()], 0, Totem.LEVEL_CAP);
            totem.xp = Math.Min(xp, TotemDataBase.LEVEL_XPS[totem.level] - 1);
        }
    }

    private void RestoreHeroDefinitions(SaveData saveData)
    {
        foreach (HeroDataBase hero in allHeroes)
        {
            hero.evolveLevel = Math.Clamp(saveData.heroEvolveLevels.GetValueOrDefault(hero.id), 0, HeroDataBase.EVOLVE_LEVEL_MAX);
            hero.equippedSkin = GetHeroEvolveSkin(hero.id, hero.evolveLevel);
            if (saveData.heroEquippedSkins != null && saveData.heroEquippedSkins.TryGetValue(hero.id, out int skinId))
                Try("the skin of hero " + hero.id, () => hero.equippedSkin = GetSkinData(skinId));
            int[]? branches = saveData.heroSkillBranchesEverUnlocked?.GetValueOrDefault(hero.id);
            for (int i = 0; i < 2; i++)
                hero.skillBranchesEverUnlocked[i] = branches != null && i < branches.Length ? branches[i] : 0;
        }

        foreach (SkinData skin in allSkins)
        {
            if (EvolveSkinPredicate(skin, skin.belongsTo) && skin.CanAfford(skin.belongsTo.evolveLevel))
            {
                boughtSkins.Add(skin);
                if (saveData.boughtHeroSkins == null)
                {
                    skin.isNew = false;
                    skin.isRevealed = true;
                }
            }
        }
    }

    private static void RestoreHero(SaveData saveData, Hero hero, string key)
    {
        if (!saveData.heroXps.TryGetValue(key, out int xp))
            return;
        int level = Math.Clamp(saveData.heroLevels[key], 0, Hero.LEVEL_CAP);
        hero.SetLevel(level);
        hero.SetXp(Math.Min(xp, hero.GetXpNeedForNextLevel() - 1));
        hero.SetNumUnspentSkillPoints(saveData.heroNumUnspentSkillPoints[key]);
        hero.SetSkillTreeProgressGained(SaveLoadManager.ConvertSkillTreeProgress(saveData.heroSkillTreesProgressGained[key]));
        hero.healthRatio = saveData.heroHealthRatios[key];
        // Who had fallen lies still instead of dying aloud once more.
        if (!hero.IsAlive())
            hero.state = Hero.State.DEAD;
        hero.costMultiplier = saveData.heroCostMultipliers == null ? 1 : saveData.heroCostMultipliers[key];
    }

    private void RestoreHeroState(SaveData saveData, Hero hero)
    {
        // Copies of a hero each keep their own.
        string key = hero.GetDistinctId();
        if (saveData.heroTillReviveTimes.TryGetValue(key, out float tillRevive))
            hero.SetTillReviveTime(tillRevive);
        RestoreCounters(saveData, hero, key);
    }

    private void RestoreCounters(SaveData saveData, Unit unit, string key)
    {
        if (saveData.heroGeneric != null && saveData.heroGeneric.TryGetValue(key, out Dictionary<string, string>? values))
            Try("the buffs of " + key, () => unit.LoadSaveDataGeneric(values));
    }
}
