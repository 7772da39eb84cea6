using System.Reflection;
using DevTools;
using Engine.Host;
using Engine.Widgets;
using Newtonsoft.Json.Linq;

namespace Tests;

public sealed class RestoreTests
{
    public RestoreTests() => Log.IsEnabled = false;

    private static JObject Save(Simulator sim)
    {
        var save = JObject.Parse(SaveLoadManager.GetJsonOfCurrentState(sim, true, DateTime.UnixEpoch));
        save.Remove("saveTime");
        save.Remove("allPlayfabIds");
        foreach (JToken artifact in save["artifacts"]!)
        {
            // The prestige bonus loses its extra precision at the first load.
            for (int i = 0; i < artifact["amounts"]!.Count(); i++)
            {
                if ((int)artifact["effectTypes"]![i]! == 27)
                    artifact["amounts"]![i] = (double)(float)artifact["amounts"]![i]!;
            }
        }

        return save;
    }

    private static Simulator Restore(SaveData save)
    {
        SharedState.Reset();
        Simulator.LoadTutorialState(save);
        var sim = new Simulator();
        TutorialManager.sim = sim;
        sim.InitLoad(save);
        (GameMath.seedArtifact, GameMath.seedLootpack, GameMath.seedTrinket) = (save.seedArtifact, save.seedLootpack, save.seedTrinket);
        (GameMath.seedCharmpack, GameMath.seedCharmdraft) = (save.seedCharmpack, save.seedCharmdraft);
        return sim;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARestoredGameIsTheSameGame(bool isLong)
    {
        Simulator sim = isLong ? LongGame.Create(1) : new AutoPlayer(2).sim;
        for (int i = 0; i < 10000; i++)
            sim.Update(0.05f, null, null);
        // A beaten boss is saved as the stage behind him.
        for (int i = 0; i < 1000 && ((ChallengeStandard)sim.worldStandard.activeChallenge).HasJustBeatenBoss(); i++)
            sim.Update(0.05f, null, null);
        // One kind of effect loses its last digits when it is loaded; from then on it stays.
        sim.artifacts.ForEach(artifact => artifact.effects.ForEach(effect => effect.Restore(effect.GetStoredNumber())));
        // What is ready waits until the whole game is back.
        foreach (Hero hero in sim.allWorlds.SelectMany(world => world.heroes))
            hero.ZeroSkillCooldowns();
        // A blow at the end of the frame: he has not lain down yet.
        sim.worldStandard.heroes.LastOrDefault()?.SetHealthRatio(0);

        JObject first = Save(sim);
        Simulator restored = Restore(first.ToObject<SaveData>()!);
        Assert.Empty(restored.skippedEntries);
        JObject second = Save(restored);
        foreach (JProperty field in first.Properties())
            Assert.True(JToken.DeepEquals(field.Value, second[field.Name]), $"{field} is now {second[field.Name]}");
    }

    /// <summary>A start counts everything anew: what differs then is a number that some action has forgotten to tell.</summary>
    [Fact]
    public void NothingThatThePlayerDoesNeedsARestartToCount()
    {
        Simulator sim = MiddleGame.Create(1);
        World world = sim.worldCrusade;
        // In the 29th time challenge copies of the chosen heroes fill up the party.
        foreach (ChallengeTime beaten in world.allChallenges.Take(28).Cast<ChallengeTime>())
            (beaten.state, beaten.unlock.isCollected) = (Challenge.State.WON, true);
        world.SetupNextChallenge();
        sim.TrySwitchGameMode(GameMode.CRUSADE);
        HeroDataBase[] party = [.. sim.GetAvailableHeroes().Where(sim.CanHeroEvolve).Take(2)];
        sim.TrySetupChallenge(GameMode.CRUSADE, sim.GetRandomTotemNotBought(), party);
        Assert.Equal(5, world.heroes.Count);
        foreach (Currency purse in (Currency[])[sim.scraps, sim.aeons, world.gold])
            purse.Increment(1e9);
        var trinket = new Trinket([new TrinketEffectDamage(), new TrinketEffectHealth()], new TrinketUpgradeReqKill());
        sim.allTrinkets.Add(trinket);

        (string Name, Action Do)[] actions =
        [
            ("evolving", () => sim.TryEvolveHero(party[0].id)),
            ("a trinket", () => sim.TryEquipUnequipTrinket(trinket, party[1])),
            ("a better trinket", () =>
            {
                trinket.req.progress = trinket.req.req;
                sim.TryUpgradeTrinket(trinket, 0);
            }),
            ("a better gear", () =>
                sim.TryUpgradeGear(sim.boughtGears.Find(gear => gear.data.universalBonusType == GearData.UniversalBonusType.DAMAGE && !gear.IsMaxLevel())!)),
            ("a deeper mine", () => sim.TryUpgradeMine(sim.mineToken)),
            ("a hero's upgrade", () => world.TryUpgradeHero(world.heroes[0])),
            ("the ring's upgrade", sim.TryUpgradeTotem),
        ];
        foreach ((string name, Action act) in actions)
        {
            string before = GetStrength(sim);
            act();
            string now = GetStrength(sim);
            Assert.True(before != now, name + " changes nothing.");
            Action putBack = SharedState.Remember();
            string restarted = GetStrength(Restore(Save(sim).ToObject<SaveData>()!));
            putBack();
            Assert.True(now == restarted, $"After {name} and a restart\n{now}\nis\n{restarted}");
        }
    }

    private static string GetStrength(Simulator sim)
    {
        sim.Update(0f, null, null);
        World world = sim.worldCrusade;
        return FormattableString.Invariant($"{world.totem!.GetDamageAll():G6} for {world.totem.GetUpgradeCost(false):G6}, ")
            + string.Join(", ", world.heroes.Select(hero => FormattableString.Invariant($"{hero.GetDamageAll():G6} {hero.GetHealthMax():G6} for {hero.GetUpgradeCost(false):G6}")));
    }

    /// <summary>In play the skills stand in the order of learning, after a start in that of the tree.</summary>
    [Fact]
    public void EverySkillKeepsItsOwnWait()
    {
        Simulator sim = new AutoPlayer(2).sim;
        sim.activeWorld.gold.Increment(1e6);
        sim.TryBuyNewHero(HeroIds.HORATIO);
        Hero hero = sim.activeWorld.heroes[0];
        (hero.level, hero.numUnspentSkillPoints) = (10, 2);
        hero.TryUpgradeSkill(0, 0);
        hero.TryUpgradeSkill(1, 0);
        hero.skillCooldowns = [0f, 50f, 70f];

        Hero restored = Restore(Save(sim).ToObject<SaveData>()!).activeWorld.heroes[0];
        Assert.Equal([typeof(SkillDataBaseReversedExcalibur), typeof(SkillDataBaseHeHasThePower)], restored.activeSkills.Skip(1).Select(skill => skill.dataBase.GetType()));
        Assert.Equal([70f, 50f], restored.skillCooldowns.Skip(1));
    }

    /// <summary>Between a boss's fall and the next stage lie almost three seconds in which a player may close the game.</summary>
    [Fact]
    public void ABeatenBossDoesNotComeBack()
    {
        Simulator sim = LongGame.Create(1);
        var adventure = (ChallengeStandard)sim.worldStandard.activeChallenge;
        sim.dailyQuest = new DailyQuestPassStagesHard();
        adventure.LoadTotWave(55);
        Assert.Equal(55, Restore(Save(sim).ToObject<SaveData>()!).worldStandard.activeChallenge.GetTotWave());

        sim.worldStandard.DamageMain(null, adventure.GetBoss(), new Damage(double.MaxValue, false, false, false, false));
        sim.Update(0.05f, null, null);
        Assert.Equal(55, adventure.totWave);
        Simulator restored = Restore(Save(sim).ToObject<SaveData>()!);
        Assert.Equal((56, 1), (restored.worldStandard.activeChallenge.GetTotWave(), restored.dailyQuest!.progress));
    }

    /// <summary>The player's artifacts make him richer than he is by himself.</summary>
    [Fact]
    public void AnEpicBossComesBackWithAllThatHeCarried()
    {
        Simulator sim = LongGame.Create(1);
        var adventure = (ChallengeStandard)sim.worldStandard.activeChallenge;
        adventure.LoadTotWave(1100);
        var restored = (ChallengeStandard)Restore(Save(sim).ToObject<SaveData>()!).worldStandard.activeChallenge;
        Assert.Equal(adventure.GetBoss().mythstone, restored.GetBoss().mythstone, 1e-3);
    }

    /// <summary>Its time would have come by itself.</summary>
    [Fact]
    public void WhatAGoldDragonCarriesIsSavedWhileItFlies()
    {
        Simulator sim = new AutoPlayer(1).sim;
        double gold = sim.activeWorld.gold.GetAmount();
        sim.activeWorld.AddCurrencyDragon(new CurrencyDragon { dropAmount = 500 });
        Assert.Equal(gold + 500, Restore(Save(sim).ToObject<SaveData>()!).activeWorld.gold.GetAmount(), 6);
        // It has dropped everything, which still lies there.
        sim.activeWorld.currencyDragons[0].SetState(CurrencyDragon.State.DROP);
        sim.activeWorld.UpdateCurrencyDragons(0.5f, null);
        Assert.Equal(gold + 500, Restore(Save(sim).ToObject<SaveData>()!).activeWorld.gold.GetAmount(), 6);
    }

    [Fact]
    public void ABossWhomAPrestigeLeavesAliveIsNoPassedStage()
    {
        Simulator sim = LongGame.Create(1);
        sim.dailyQuest = new DailyQuestPassStagesHard();
        sim.worldStandard.activeChallenge.LoadTotWave(1100);
        Assert.True(sim.worldStandard.TryPrestige(false));
        sim.Update(0.05f, null, null);
        Assert.True(sim.worldStandard.isRainingGlory);
        Assert.Equal(0, Restore(Save(sim).ToObject<SaveData>()!).dailyQuest!.progress);
    }

    /// <summary>What he wears has shortened his wait already.</summary>
    [Fact]
    public void AFallenHeroLiesAsLongAsBeforeTheStart()
    {
        Simulator sim = new AutoPlayer(2).sim;
        sim.activeWorld.gold.Increment(1e6);
        sim.TryBuyNewHero(HeroIds.HORATIO);
        Hero hero = sim.activeWorld.heroes[0];
        hero.SetLevel(20, 0);
        var trinket = new Trinket([new TrinketEffectProsper { level = 5 }], new TrinketUpgradeReqKill());
        sim.allTrinkets.Add(trinket);
        sim.TryEquipUnequipTrinket(trinket, hero.data.dataBase);
        hero.UpdateStats(0f);
        hero.SetHealthRatio(0);
        hero.SetTillReviveTime(30f);
        World restored = Restore(Save(sim).ToObject<SaveData>()!).activeWorld;
        restored.Update(1f, null);
        Assert.Equal(29f, restored.heroes[0].GetTillReviveTime(), 1e-3);
    }

    /// <summary>There the house rules have a say in both.</summary>
    [Fact]
    public void AHeroInARiftLiesAndCostsAsBeforeTheStart()
    {
        Simulator sim = MiddleGame.Create(1);
        World world = sim.worldRift;
        world.activeChallenge = world.allChallenges.Find(rift => ((ChallengeRift)rift).HasEffectType<RiftEffectLongerRespawns>())!;
        sim.TrySetupChallenge(GameMode.RIFT, null, [sim.GetAvailableHeroes()[0]]);
        world.Update(0f, null);
        Hero hero = world.heroes[0];
        hero.costMultiplier = 0.5;
        hero.SetHealthRatio(0);
        hero.SetTillReviveTime(100f);
        World restored = Restore(Save(sim).ToObject<SaveData>()!).worldRift;
        restored.Update(0f, null);
        Assert.Equal((100f, hero.GetUpgradeCost(false)), (restored.heroes[0].GetTillReviveTime(), restored.heroes[0].GetUpgradeCost(false)));
    }

    [Fact]
    public void TheWaveThatComesBackMeetsTheHeroesAsItDidBefore()
    {
        Simulator sim = LongGame.Create(1);
        var trinket = new Trinket([new TrinketEffectMissChance()], new TrinketUpgradeReqKill());
        sim.allTrinkets.Add(trinket);
        sim.worldStandard.heroes[0].data.dataBase.trinket = trinket;
        sim.RefreshTrinketEffects();
        sim.worldStandard.activeChallenge.LoadTotWave(7);
        Assert.All(
            (World[])[sim.worldStandard, Restore(Save(sim).ToObject<SaveData>()!).worldStandard],
            world => Assert.All(world.activeChallenge.enemies, enemy => Assert.True(enemy.HasBuffOfType(typeof(BuffDataMissChanceAdd)))));
    }

    [Fact]
    public void ARingKeepsTheDiscountThatItsRuneHasGathered()
    {
        Simulator sim = new AutoPlayer(2).sim;
        Rune rune = sim.GetRune(RuneIds.FIRE_LUMINOSITY);
        sim.AddRune(rune);
        sim.TryUseRune(rune);
        sim.LoadTotem(rune.belongsTo, sim.activeWorld);
        for (int i = 0; i < 9; i++)
            sim.activeWorld.totem!.OnOverheated();
        sim.Update(0.05f, null, null);
        Assert.Equal(sim.GetTotemUpgradeCost(), Restore(Save(sim).ToObject<SaveData>()!).GetTotemUpgradeCost(), 1e-9);
    }

    [Fact]
    public void AnUnreadableArtifactCostsOnlyItself()
    {
        SaveData save = Save(LongGame.Create(1)).ToObject<SaveData>()!;
        int numArtifacts = save.artifacts.Count;
        save.artifacts.Insert(0, new ArtifactSerializable { effectTypes = [], amounts = [] });
        save.artifacts.Insert(1, new ArtifactSerializable { effectTypes = [999], amounts = [1] });
        Simulator restored = Restore(save);
        Assert.Equal((numArtifacts, 2), (restored.artifacts.Count, restored.skippedEntries.Count));
    }

    /// <summary>Nobody loses heroes, levels or waves without a word, or hears of it at every start.</summary>
    [Fact]
    public void AnEmptiedTableIsNoticedOnce()
    {
        JObject save = Save(LongGame.Create(1));
        string[] tables = ["worldsChallengeStates", "worldsGold", "worldsTotWave", "worldsBoughtHeroes", "worldsBoughtHeroes.STANDARD", "heroXps", "heroEvolveLevels", "totemXps", "unlockedHeroIds", "unlockedTotemIds"];
        Assert.All(tables, table =>
        {
            var poorer = (JObject)save.DeepClone();
            ((JContainer)poorer.SelectToken(table)!).RemoveAll();
            Simulator restored = Restore(poorer.ToObject<SaveData>()!);
            Assert.NotEmpty(restored.skippedEntries);
            Assert.Empty(Restore(Save(restored).ToObject<SaveData>()!).skippedEntries);
        });
    }

    /// <summary>The shop looks up the charm of every offer in each frame.</summary>
    [Fact]
    public void FlashOffersThatTheShopCannotShowAreLeftOut()
    {
        SaveData save = Save(LongGame.Create(1)).ToObject<SaveData>()!;
        FlashOffer[] good = [.. CharmIds.allIds.Take(3).Select(FlashOfferFactory.CreateCharmOffer)];
        foreach (FlashOffer[] last in (FlashOffer[][])[[good[2]], [new() { charmId = 999 }], [new() { type = (FlashOffer.Type)9, charmId = good[2].charmId }], []])
        {
            save.flashOfferBundle = new() { offers = [good[0], good[1], .. last] };
            Simulator restored = Restore(save);
            Assert.Equal(last.Contains(good[2]) ? (true, 0) : (false, 1), (restored.flashOfferBundle != null, restored.skippedEntries.Count));
        }
    }

    /// <summary>Whoever adds a row to the options must also save and load it.</summary>
    [Fact]
    public void EverySwitchOfTheOptionsIsSavedAndLoaded()
    {
        using var screens = Screens.Grown();
        screens.ui.state = UiState.HUB_OPTIONS;
        screens.Pass(0.6f);
        screens.Tap(screens.ui.hubOptions.buttonAdvancedOptions);
        var switches = new List<ButtonOnOff>();
        screens.ui.hubOptions.panelAdvancedOptions.Node.FindAll(switches);
        Assert.NotEmpty(switches);
        foreach (ButtonOnOff toggle in switches)
        {
            JObject before = Save(screens.sim);
            toggle.gameButton.onClick!();
            JObject after = Save(screens.sim);
            string name = toggle.Node.Parent!.Find<Label>()!.Text;
            string[] changed = [.. after.Properties().Where(field => !JToken.DeepEquals(field.Value, before[field.Name])).Select(field => field.Name)];
            Assert.True(changed.Length > 0, $"What {name} sets is not saved.");
            JObject restored = Save(Restore(after.ToObject<SaveData>()!));
            Assert.All(changed, field => Assert.True(JToken.DeepEquals(after[field], restored[field]), $"What {name} sets is not loaded."));
        }
    }

    /// <summary>An item's time left, by the name of its field, is saved, loaded, and ends with the run.</summary>
    [Fact]
    public void EveryRunningItemIsSavedAndReset()
    {
        Simulator sim = LongGame.Create(1);
        FieldInfo[] times = [.. typeof(World).GetFields().Where(field => field.Name.EndsWith("TimeLeft") && !field.Name.StartsWith("powerup"))];
        Assert.NotEmpty(times);
        foreach (FieldInfo time in times)
            time.SetValue(sim.worldStandard, 30f);
        World restored = Restore(Save(sim).ToObject<SaveData>()!).worldStandard;
        Assert.All(times, time => Assert.True((float)time.GetValue(restored)! == 30f, $"{time.Name} is not saved or not loaded."));
        restored.ResetMerchantItems();
        Assert.All(times, time => Assert.True((float)time.GetValue(restored)! == 0f, $"{time.Name} outlives the run."));
    }

    /// <summary>What a class of packs notes about its offer belongs to the game that is played.</summary>
    [Fact]
    public void OffersAreSavedAndDoNotOutliveTheGame()
    {
        Simulator sim = new AutoPlayer(1).sim;
        FieldInfo[] notes =
        [
            .. from type in typeof(ShopPack).Assembly.GetTypes()
               where type.IsSubclassOf(typeof(ShopPack))
               from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly)
               where field.FieldType == typeof(bool)
               select field,
        ];
        Assert.NotEmpty(notes);
        foreach (FieldInfo note in notes)
            note.SetValue(null, true);
        SaveData save = Save(sim).ToObject<SaveData>()!;
        SharedState.Reset();
        Assert.All(notes, note => Assert.False((bool)note.GetValue(null)!, $"{note.DeclaringType!.Name}.{note.Name} outlives the game."));
        Restore(save);
        Assert.All(notes, note => Assert.True((bool)note.GetValue(null)!, $"{note.DeclaringType!.Name}.{note.Name} is not saved or not loaded."));
        SharedState.Reset();
    }
}
