using Engine.Host;
using Engine.Scene;

namespace Tests;

/// <summary>Lessons that come long after the first hours. Their curtain takes every tap, so what they point at must answer.</summary>
public sealed class LessonTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();

    private UiManager Ui => screens.ui;
    private ChallengeStandard Adventure => (ChallengeStandard)screens.sim.worldStandard.activeChallenge;

    public void Dispose() => screens.Dispose();

    [Fact]
    public void AFullDustBarIsCollectedThroughTheCurtain()
    {
        screens.sim.hasRiftQuest = true;
        screens.sim.riftQuestDustCollected = screens.sim.GetRiftQuestDustRequired();
        TutorialManager.aeonDust = TutorialManager.AeonDust.BEFORE_BEGIN;
        Ui.state = UiState.HUB;
        screens.Pass(1f);
        Assert.Equal(TutorialManager.AeonDust.COLLECT, TutorialManager.aeonDust);
        screens.Tap(Ui.panelHub.buttonOptions);
        Assert.Equal(UiState.HUB, Ui.state);
        screens.Tap(Ui.panelHub.buttonCollectRiftReward);
        screens.Pass(3f);
        Assert.Equal(TutorialManager.AeonDust.FIN, TutorialManager.aeonDust);
        screens.Tap(Ui.panelHub.buttonOptions);
        Assert.Equal(UiState.HUB_OPTIONS, Ui.state);
    }

    /// <summary>The alchemist came along to the adventure and asked there for the bar to be pressed.</summary>
    [Fact]
    public void NobodyBeginsToSpeakBehindAClosingCurtain()
    {
        screens.sim.hasRiftQuest = true;
        screens.sim.riftQuestDustCollected = screens.sim.GetRiftQuestDustRequired();
        TutorialManager.aeonDust = TutorialManager.AeonDust.BEFORE_BEGIN;
        Ui.state = UiState.HUB;
        Ui.panelHub.isAnimatingRiftPoint = true;
        screens.Pass(0.5f);
        screens.Tap(Ui.panelHub.buttonGameModeStandard.gameButton);
        Ui.panelHub.isAnimatingRiftPoint = false;
        screens.Pass(2f);
        Assert.Equal((UiState.NONE, TutorialManager.AeonDust.BEFORE_BEGIN), (Ui.state, TutorialManager.aeonDust));
    }

    [Fact]
    public void TheFirstRiftCanBeSetUp()
    {
        screens.sim.GetWorld(GameMode.RIFT).activeChallenge.state = Challenge.State.SETUP;
        TutorialManager.riftEffects = TutorialManager.RiftEffects.BEFORE_BEGIN;
        Ui.state = UiState.HUB;
        Ui.OnClickedGameMode(GameMode.RIFT);
        screens.Pass(1f);
        Assert.Equal(UiState.HUB_MODE_SETUP, Ui.state);
        Assert.True(Ui.panelHubModeSetup.buttonRiftInfo.interactable || !TutorialManager.IsThereTutorialCurrently());
    }

    /// <summary>Charms, their packs and the choice of rifts come with these lessons. They never came to whoever prestiges rather than to fight a boss again.</summary>
    [Fact]
    public void ALostBossHoldsBackNoLessonAboutTheRifts()
    {
        TutorialManager.fightBossButton = TutorialManager.FightBossButton.WAIT;
        TutorialManager.riftsUnlock = TutorialManager.RiftsUnlock.BEFORE_BEGIN;
        Ui.state = UiState.HUB;
        screens.Pass(0.5f);
        Assert.Equal((TutorialManager.RiftsUnlock.UNLOCKED, true), (TutorialManager.riftsUnlock, Ui.panelTutorial.isActive));

        // Neither does one that waits for the end of a boss fight, even if he falls on the way to the hub, and this 'Okay' is not for it.
        TutorialManager.riftsUnlock = TutorialManager.RiftsUnlock.BEFORE_BEGIN;
        Adventure.timeLeftBoss = 20f;
        Ui.state = UiState.NONE;
        screens.Pass(0.1f);
        TutorialManager.mineUnlock = TutorialManager.MineUnlock.UNLOCKED;
        screens.Tap(Ui.tabBarButtons[0].gameButton);
        Adventure.timeLeftBoss = 0f;
        screens.Pass(3f);
        screens.Tap(Ui.panelTutorial.buttonOkay);
        Assert.Equal((TutorialManager.RiftsUnlock.FIN, TutorialManager.MineUnlock.UNLOCKED), (TutorialManager.riftsUnlock, TutorialManager.mineUnlock));
    }

    /// <summary>Its lesson waits until it is full again, for most of a day.</summary>
    [Fact]
    public void ADrawerThatWasEmptiedAtOnceHoldsBackNoOtherLesson()
    {
        Simulator sim = screens.sim;
        sim.dailyQuest!.progress = sim.dailyQuest.goal;
        sim.mineScrap.timeCollected = TrustedTime.Get();
        TutorialManager.mineUnlock = TutorialManager.MineUnlock.BEFORE_BEGIN;
        TutorialManager.dailyComplete = TutorialManager.DailyComplete.BEFORE_BEGIN;
        screens.Pass(0.5f);
        Assert.Equal(TutorialManager.DailyComplete.UNLOCKED, TutorialManager.dailyComplete);
    }

    /// <summary>It holds the ring's lightning back, and a new run has no heroes yet: whoever had left it alone stood still after his prestige.</summary>
    [Fact]
    public void ALessonThatWasLeftAloneComesBackWithTheFirstHero()
    {
        List<Hero> heroes = screens.sim.activeWorld.heroes;
        Hero first = heroes[0];
        heroes.Clear();
        TutorialManager.mythicalArtifactsTab = TutorialManager.MythicalArtifactsTab.BEFORE_BEGIN;
        screens.sim.numArtifactSlotsMythical++;
        screens.Pass(0.5f);
        Assert.True(TutorialManager.CanTotemFire());
        heroes.Add(first);
        screens.Pass(0.5f);
        Assert.Equal(TutorialManager.MythicalArtifactsTab.UNLOCKED, TutorialManager.mythicalArtifactsTab);
    }

    [Fact]
    public void ButtonsAboveTheCurtainGoBackToTheirPlaces()
    {
        Ui.state = UiState.HEROES_RUNES;
        screens.Pass(1f);
        PanelRune row = Ui.panelHeroesRunes.panelRunes[0];
        Node parent = row.buttonUse.Node.Parent!;
        Node[] order = [.. parent.Children];
        GameButton shown = row.buttonRemove.Node.Active ? row.buttonRemove : row.buttonUse;
        Vector3 place = shown.Node.Position;

        TutorialManager.runeScreen = TutorialManager.RuneScreen.UNLOCKED;
        screens.Pass(0.5f);
        Assert.True(Ui.panelTutorial.imageBlackCurtain.Holds(shown.Node));
        Assert.InRange(Vector3.Distance(place, shown.Node.Position), 0f, 0.001f);
        screens.Tap(shown);
        Assert.Equal(TutorialManager.RuneScreen.FIN, TutorialManager.runeScreen);
        screens.Step();
        Assert.Equal(order, parent.Children);
        Assert.InRange(Vector3.Distance(place, shown.Node.Position), 0f, 0.001f);
    }

    [Fact]
    public void NeighboursKeepTheirPlacesWhenALessonGoesFromOneToTheNext()
    {
        Node bar = Ui.tabBarButtons[0].Node.Parent!;
        Node[] order = [.. bar.Children];
        TutorialManager.modeTab = TutorialManager.ModeTab.UNLOCKED;
        screens.Pass(0.1f);
        Assert.True(Ui.panelTutorial.imageBlackCurtain.Holds(Ui.tabBarButtons[1].Node));
        TutorialManager.modeTab = TutorialManager.ModeTab.FIN;
        TutorialManager.runeScreen = TutorialManager.RuneScreen.UNLOCKED;
        screens.Pass(0.1f);
        Assert.True(Ui.panelTutorial.imageBlackCurtain.Holds(Ui.tabBarButtons[2].Node));
        TutorialManager.runeScreen = TutorialManager.RuneScreen.FIN;
        screens.Pass(0.1f);
        Assert.Equal(order, bar.Children);
    }

    [Fact]
    public void LessonsWaitWhileAFightGoesAgainstAClock()
    {
        Adventure.timeLeftBoss = 20f;
        screens.sim.numArtifactSlotsMythical++;
        TutorialManager.mythicalArtifactsTab = TutorialManager.MythicalArtifactsTab.BEFORE_BEGIN;
        screens.Pass(0.1f);
        Assert.False(TutorialManager.IsThereTutorialCurrently());
        screens.sim.TrySwitchGameMode(GameMode.CRUSADE);
        screens.Pass(0.1f);
        Assert.False(TutorialManager.IsThereTutorialCurrently());
        screens.sim.TrySwitchGameMode(GameMode.STANDARD);
        Adventure.timeLeftBoss = 0f;
        screens.Pass(0.1f);
        Assert.Equal(TutorialManager.MythicalArtifactsTab.UNLOCKED, TutorialManager.mythicalArtifactsTab);

        // The next boss comes before the player did what he was told.
        Assert.Equal((true, false), (Ui.panelTutorial.isActive, TutorialManager.CanTotemFire()));
        Adventure.timeLeftBoss = 20f;
        screens.Pass(0.1f);
        screens.Tap(Ui.tabBarButtons[3].gameButton);
        Assert.Equal((UiState.ARTIFACTS, false, true), (Ui.state, Ui.panelTutorial.isActive, TutorialManager.CanTotemFire()));
        Ui.state = UiState.HUB_SHOP;
        Input.AddKey(Key.Back);
        screens.Step();
        Assert.Equal(UiState.HUB, Ui.state);
        Ui.state = UiState.ARTIFACTS;
        Adventure.timeLeftBoss = 0f;
        screens.Pass(0.5f);
        screens.Tap(Ui.tabBarButtons[3].gameButton);
        Assert.Equal((UiState.NONE, true), (Ui.state, Ui.panelTutorial.isActive));

        // This one has no curtain. Whoever opens a hamper first finds no words over it.
        screens.sim.credits.Increment(1000);
        Ui.state = UiState.SHOP;
        screens.Pass(0.5f);
        screens.Tap(Ui.panelShop.shopLootPacks[2].gameButton);
        screens.Tap(Ui.shopLootpackSelect.buttonOpenPack.gameButton);
        Assert.Equal((UiState.SHOP_LOOTPACK_OPENING, false), (Ui.state, Ui.panelTutorial.isActive));
    }

    /// <summary>Whoever goes on without them found their words over "Prestige", over the price of a hamper and over two heroes' upgrades.</summary>
    [Fact]
    public void LessonsThatCanBeLeftAloneCoverNoPage()
    {
        screens.sim.numArtifactSlotsMythical++;
        TutorialManager.mythicalArtifactsTab = TutorialManager.MythicalArtifactsTab.UNLOCKED;
        screens.Pass(0.1f);
        Assert.True(Ui.panelTutorial.isActive);
        Ui.state = UiState.HEROES;
        screens.Pass(0.1f);
        Assert.False(Ui.panelTutorial.isActive);
        TutorialManager.mythicalArtifactsTab = TutorialManager.MythicalArtifactsTab.FIN;
        TutorialManager.heroPrestigeReminder = TutorialManager.HeroPrestigeReminder.UNLOCKED;
        screens.Pass(0.1f);
        Assert.False(Ui.panelTutorial.isActive);
        Ui.state = UiState.NONE;
        screens.Pass(0.1f);
        Assert.True(Ui.panelTutorial.isActive);
        // A boss keeps it silent, and nobody looks at a minimised window: that is no time to read it.
        Adventure.timeLeftBoss = 20f;
        screens.Pass(6f);
        Adventure.timeLeftBoss = 0f;
        TutorialManager.isSeen = false;
        screens.Pass(6f);
        TutorialManager.isSeen = true;
        Ui.state = UiState.HEROES;
        screens.Step();
        Assert.Equal(TutorialManager.HeroPrestigeReminder.BEFORE_BEGIN, TutorialManager.heroPrestigeReminder);
        Ui.state = UiState.NONE;
        // Nor does it come back to whoever had time to read it: most of them keep the ring still.
        screens.Pass(5f);
        Assert.Equal(TutorialManager.HeroPrestigeReminder.UNLOCKED, TutorialManager.heroPrestigeReminder);
        Ui.state = UiState.HEROES;
        screens.Step();
        Assert.Equal(TutorialManager.HeroPrestigeReminder.FIN, TutorialManager.heroPrestigeReminder);
    }

    /// <summary>They tell that a green button can be held. Whoever pressed it some more times first had only a glimpse of them.</summary>
    [Fact]
    public void TheFirstLessonsLastWordsComeBackToWhoeverHadNoTimeForThem()
    {
        Ui.state = UiState.HEROES;
        TutorialManager.first = TutorialManager.First.HERO_UPGRADE_AFTER;
        screens.Pass(10f);
        Ui.state = UiState.NONE;
        screens.Pass(1f);
        Ui.state = UiState.HEROES;
        screens.Pass(10f);
        Assert.Equal(TutorialManager.First.HERO_UPGRADE_AFTER, TutorialManager.first);
        Ui.state = UiState.NONE;
        // They speak over a boss, too.
        Adventure.timeLeftBoss = 20f;
        screens.Pass(5f);
        Ui.state = UiState.HEROES;
        screens.Step();
        Assert.Equal(TutorialManager.First.FIN, TutorialManager.first);
    }

    /// <summary>The lesson about skills waits two seconds before it speaks. Whoever had gone to the hub by then could leave no page with Escape.</summary>
    [Fact]
    public void ASilentLessonHoldsNoPageOfTheHub()
    {
        TutorialManager.skillScreen = TutorialManager.SkillScreen.UNLOCKED;
        Ui.state = UiState.HUB_OPTIONS;
        screens.Pass(3f);
        Input.AddKey(Key.Back);
        screens.Step();
        Assert.Equal(UiState.HUB, Ui.state);
    }

    /// <summary>The curtain took every tap while the lesson pointed into the closed tab.</summary>
    [Fact]
    public void WhoeverLeftTheArtifactsDuringABossIsLedBack()
    {
        TutorialManager.artifactsTab = TutorialManager.ArtifactsTab.IN_TAB;
        screens.Pass(0.5f);
        screens.Tap(Ui.tabBarButtons[3].gameButton);
        Assert.Equal(UiState.ARTIFACTS, Ui.state);
    }

    /// <summary>A boss had kept them silent. Afterwards they waited for heroes who were gone, and nothing led out of the empty battle.</summary>
    [Fact]
    public void APrestigePutsOffWhatSpeaksOfTheHeroes()
    {
        TutorialManager.skillScreen = TutorialManager.SkillScreen.UNLOCKED;
        TutorialManager.gearScreen = TutorialManager.GearScreen.UNLOCKED;
        TutorialManager.runeScreen = TutorialManager.RuneScreen.UNLOCKED;
        TutorialManager.trinketHeroTab = TutorialManager.TrinketHeroTab.UNLOCKED;
        TutorialManager.ringPrestigeReminder = TutorialManager.RingPrestigeReminder.UNLOCKED;
        TutorialManager.heroPrestigeReminder = TutorialManager.HeroPrestigeReminder.UNLOCKED;
        Assert.True(TutorialManager.IsThereTutorialCurrently());
        screens.sim.activeWorld.Prestige(isMega: false);
        Assert.False(TutorialManager.IsThereTutorialCurrently());

        // Another one waits until the mythstones have fallen, as the tab bar does.
        TutorialManager.shopTab = TutorialManager.ShopTab.UNLOCKED;
        screens.Pass(0.5f);
        screens.Tap(Ui.tabBarButtons[4].gameButton);
        Assert.Equal((UiState.NONE, false), (Ui.state, Ui.panelTutorial.isActive));
        TutorialManager.shopTab = TutorialManager.ShopTab.FIN;
        TutorialManager.dailyUnlock = TutorialManager.DailyUnlock.UNLOCKED;
        screens.Pass(0.5f);
        Assert.False(Ui.panelTutorial.isActive);
    }

    /// <summary>A boss keeps lessons silent, and the hub has a shop and a pot, too: its hampers stayed free, and mythstones that were spent were asked for.</summary>
    [Fact]
    public void WhatWasDoneInTheHubIsNotAskedForAgain()
    {
        TutorialManager.shopTab = TutorialManager.ShopTab.UNLOCKED;
        Ui.state = UiState.HUB_SHOP;
        TutorialManager.OpenedLootpack(screens.sim.lootpacks[0]);
        Assert.Equal(TutorialManager.ShopTab.GO_TO_GEARS, TutorialManager.shopTab);
        TutorialManager.artifactsTab = TutorialManager.ArtifactsTab.UNLOCKED;
        Ui.state = UiState.HUB_ARTIFACTS;
        TutorialManager.PressedCraftArtifact();
        Assert.Equal(TutorialManager.ArtifactsTab.FIN, TutorialManager.artifactsTab);
        TutorialManager.dailyUnlock = TutorialManager.DailyUnlock.UNLOCKED;
        TutorialManager.trinketHeroTab = TutorialManager.TrinketHeroTab.UNLOCKED;
        // Rifts can be chosen after this one.
        TutorialManager.aeonDust = TutorialManager.AeonDust.BEFORE_BEGIN;
        (screens.sim.numRiftQuestsCompleted, screens.sim.riftQuestDustCollected) = (1, 0);
        screens.sim.dailyQuest = null;
        TakeOffTrinkets();
        screens.sim.allTrinkets.Clear();
        screens.Step();
        Assert.Equal(
            (TutorialManager.DailyUnlock.FIN, TutorialManager.TrinketHeroTab.BEFORE_BEGIN, TutorialManager.AeonDust.FIN),
            (TutorialManager.dailyUnlock, TutorialManager.trinketHeroTab, TutorialManager.aeonDust));

        // The lesson would have pointed at the button that takes the rune off again.
        screens.sim.GetWornRunes()[TotemIds.LIGHTNING].Clear();
        TutorialManager.runeScreen = TutorialManager.RuneScreen.UNLOCKED;
        Ui.state = UiState.HUB_DATABASE_TOTEMS;
        screens.Pass(0.5f);
        screens.Tap(Ui.panelHubTotems.panelRunes.panelRunes[0].buttonUse);
        Assert.Equal(TutorialManager.RuneScreen.FIN, TutorialManager.runeScreen);

        // It went on saying that there is room.
        Assert.False(screens.sim.HaveRoomToCraftMythicalArtifact());
        TutorialManager.mythicalArtifactsTab = TutorialManager.MythicalArtifactsTab.UNLOCKED;
        Ui.state = UiState.NONE;
        screens.Step();
        Assert.Equal(TutorialManager.MythicalArtifactsTab.FIN, TutorialManager.mythicalArtifactsTab);
    }

    /// <summary>Whoever closed the game while it opened got another one at each start.</summary>
    [Fact]
    public void TheFreeHamperComesOnce()
    {
        PlayerStats.spentCredits = 0;
        TutorialManager.shopTab = TutorialManager.ShopTab.BEFORE_BEGIN;
        screens.sim.CheckTutorialState();
        Assert.Equal(TutorialManager.ShopTab.FIN, TutorialManager.shopTab);
    }

    /// <summary>The speaker went on about the closed tab, and the ring stayed still.</summary>
    [Fact]
    public void WhoeverLeftTheShopOrThePrestigeDuringABossIsLedBack()
    {
        TutorialManager.shopTab = TutorialManager.ShopTab.IN_TAB;
        screens.Pass(0.5f);
        Assert.True(Ui.panelTutorial.imageArrow.Active);
        screens.Tap(Ui.tabBarButtons[4].gameButton);
        Assert.Equal(UiState.SHOP, Ui.state);
        TutorialManager.shopTab = TutorialManager.ShopTab.FIN;
        TutorialManager.prestige = TutorialManager.Prestige.IN_TAB;
        Ui.state = UiState.NONE;
        screens.Pass(0.5f);
        Assert.True(Ui.panelTutorial.imageArrow.Active);
    }

    /// <summary>Whoever closed the page instead of pressing "Okay" was led to it again and again, and could press nothing else.</summary>
    [Fact]
    public void WhatWasReadIsNotToldAgain()
    {
        screens.sim.numArtifactSlots++;
        screens.sim.mythstones.Increment(screens.sim.GetRegularArtifactCraftCost());
        Adventure.LoadTotWave(1);
        TutorialManager.postPrestige = TutorialManager.PostPrestige.PRESTIGED;
        screens.Pass(0.5f);
        screens.Tap(Ui.tabBarButtons[3].gameButton);
        screens.Pass(0.5f);
        screens.Tap(Ui.tabBarButtons[3].gameButton);
        Assert.Equal((UiState.NONE, TutorialManager.PostPrestige.IN_TAB), (Ui.state, TutorialManager.postPrestige));

        // "Back at stage 1" comes back only to whoever had no time for it.
        foreach ((float seconds, TutorialManager.PostPrestige after) in new[] { (1f, TutorialManager.PostPrestige.IN_TAB), (5f, TutorialManager.PostPrestige.FIN) })
        {
            screens.Pass(seconds);
            screens.Tap(Ui.tabBarButtons[2].gameButton);
            screens.Pass(0.5f);
            Assert.Equal((UiState.HEROES, after), (Ui.state, TutorialManager.postPrestige));
            screens.Tap(Ui.tabBarButtons[2].gameButton);
        }

        // Nor does it go on for the whole run of somebody who only watches.
        TutorialManager.postPrestige = TutorialManager.PostPrestige.IN_TAB;
        Adventure.LoadTotWave(100);
        screens.Pass(0.1f);
        Assert.Equal(TutorialManager.PostPrestige.FIN, TutorialManager.postPrestige);

        // The ring stood still after this one, and after each reward it came back.
        screens.sim.numArtifactSlotsMythical++;
        TutorialManager.mythicalArtifactsTab = TutorialManager.MythicalArtifactsTab.UNLOCKED;
        screens.Pass(0.5f);
        screens.Tap(Ui.tabBarButtons[3].gameButton);
        screens.Pass(0.5f);
        screens.Tap(Ui.panelArtifactScroller.buttonTabMythical);
        screens.Pass(0.5f);
        screens.Tap(Ui.tabBarButtons[3].gameButton);
        Assert.Equal((UiState.NONE, TutorialManager.MythicalArtifactsTab.FIN), (Ui.state, TutorialManager.mythicalArtifactsTab));

        TutorialManager.mineUnlock = TutorialManager.MineUnlock.UNLOCKED;
        Ui.state = UiState.SHOP;
        screens.Pass(0.5f);
        screens.Tap(Ui.panelShop.panelMineScrap.gameButton);
        screens.Pass(0.5f);
        screens.Tap(Ui.panelMine.buttonCloseCross);
        Assert.Equal((UiState.SHOP, TutorialManager.MineUnlock.FIN), (Ui.state, TutorialManager.mineUnlock));
    }

    /// <summary>The serpent's words in the hub counted for those over the fight, and these came back after every look at the hub.</summary>
    [Fact]
    public void OnlyItsOwnWordsCountForALesson()
    {
        Adventure.LoadTotWave(1);
        TutorialManager.postPrestige = TutorialManager.PostPrestige.IN_TAB;
        screens.Pass(1f);
        Ui.state = UiState.HUB;
        TutorialManager.riftsUnlock = TutorialManager.RiftsUnlock.UNLOCKED;
        screens.Pass(6f);
        TutorialManager.riftsUnlock = TutorialManager.RiftsUnlock.FIN;
        Ui.state = UiState.NONE;
        screens.Pass(1f);
        Ui.state = UiState.HEROES;
        screens.Step();
        Assert.Equal(TutorialManager.PostPrestige.IN_TAB, TutorialManager.postPrestige);
        Ui.state = UiState.NONE;
        screens.Pass(5f);
        Ui.state = UiState.HUB;
        screens.Step();
        Assert.Equal(TutorialManager.PostPrestige.FIN, TutorialManager.postPrestige);
    }

    /// <summary>The key led back under the curtain, where only the prestige could be pressed.</summary>
    [Fact]
    public void TheBackKeyPutsOffTheFirstPrestigeAsTheCrossDoes()
    {
        TutorialManager.prestige = TutorialManager.Prestige.IN_TAB;
        Ui.state = UiState.MODE_PRESTIGE;
        screens.Pass(0.5f);
        Input.AddKey(Key.Back);
        screens.Step();
        Assert.Equal((UiState.MODE, TutorialManager.Prestige.FIN), (Ui.state, TutorialManager.prestige));
    }

    /// <summary>The lesson had led past it, and it was gone with the run.</summary>
    [Fact]
    public void TheGoldOfTheTimeAwayComesBeforeTheFirstPrestige()
    {
        TutorialManager.prestige = TutorialManager.Prestige.UNLOCKED;
        // Whoever leaves this one alone can prestige, too.
        TutorialManager.mythicalArtifactsTab = TutorialManager.MythicalArtifactsTab.UNLOCKED;
        screens.sim.numArtifactSlotsMythical++;
        screens.Step();
        screens.sim.activeWorld.offlineGold = 12345;
        screens.Pass(0.5f);
        Assert.Equal(UiState.OFFLINE_EARNINGS, Ui.state);
        screens.Tap(Ui.panelOfflineEarnings.gameButton);
        screens.Pass(8f);
        Assert.Equal(TutorialManager.Prestige.UNLOCKED, TutorialManager.prestige);

        // The computer sleeps with its page open, where only "Prestige" could be pressed.
        Ui.state = UiState.MODE;
        screens.Pass(0.5f);
        Assert.True(Ui.panelTutorial.imageBlackCurtain.Enabled);
        screens.sim.activeWorld.offlineGold = 12345;
        screens.Pass(0.5f);
        Assert.False(Ui.panelTutorial.imageBlackCurtain.Enabled);

        // Nor does another lesson take its place.
        (TutorialManager.prestige, TutorialManager.trinketShop) = (TutorialManager.Prestige.UNLOCKED, TutorialManager.TrinketShop.BEFORE_BEGIN);
        Ui.state = UiState.NONE;
        screens.Pass(0.5f);
        Assert.Equal(UiState.OFFLINE_EARNINGS, Ui.state);
    }

    /// <summary>The speaker came up in the middle, over the closing scroll, and then crossed the fighters.</summary>
    [Fact]
    public void TheFirstRewardsLessonBeginsWhenItsScrollIsGone()
    {
        Unlock milestone = screens.sim.activeWorld.unlocks.Find(unlock => unlock.reward is UnlockRewardHero)!;
        milestone.isCollected = false;
        TutorialManager.modeTab = TutorialManager.ModeTab.BEFORE_BEGIN;
        screens.Pass(1.5f);
        screens.Tap(Ui.panelUnlockReward.button);
        Assert.Equal((UiState.MODE_UNLOCK_REWARD, TutorialManager.ModeTab.UNLOCKED, false), (Ui.state, TutorialManager.modeTab, Ui.panelTutorial.isActive));
        screens.Pass(1f);
        Assert.Equal((UiState.NONE, true), (Ui.state, Ui.panelTutorial.isActive));
    }

    /// <summary>Whoever has nothing to press above the curtain would be locked in, and could not even fight for what is missing.</summary>
    [Fact]
    public void TheCurtainRisesUntilWhatItAsksForCanBePressed()
    {
        Node curtain = Ui.panelTutorial.imageBlackCurtain;
        List<Hero> heroes = screens.sim.activeWorld.heroes;
        Hero[] gone = [.. heroes];
        heroes.Clear();
        (TutorialManager.skillScreen, TutorialManager.skillScreenTimer) = (TutorialManager.SkillScreen.UNLOCKED, 2f);
        screens.Pass(0.5f);
        screens.Tap(Ui.tabBarButtons[2].gameButton);
        screens.Pass(1.5f);
        screens.Tap(Ui.buttonMenuTopBack);
        screens.Pass(0.5f);
        Assert.Equal((UiState.NONE, false, true), (Ui.state, curtain.Enabled, TutorialManager.CanTotemFire()));
        heroes.AddRange(gone);
        screens.Tap(Ui.tabBarButtons[2].gameButton);
        screens.Pass(0.5f);
        Assert.True(curtain.Holds(Ui.panelHeroes.heroPanels[0].buttonHeroPortrait!.Node));

        // Time stands still until the first ultimate is cast, but it may need some to get ready.
        TutorialManager.first = TutorialManager.First.ULTIMATE_SELECT;
        heroes.Clear();
        screens.Pass(1.5f);
        Assert.False(TutorialManager.IsPaused());
        heroes.AddRange(gone);
        screens.Pass(0.1f);
        Assert.True(TutorialManager.IsPaused());
    }

    /// <summary>The first frame after a start can take seconds, and the tab that a lesson unlocks answers from the next one on.</summary>
    [Fact]
    public void OneLongFrameIsNoDeadEnd()
    {
        TutorialManager.shopTab = TutorialManager.ShopTab.BEFORE_BEGIN;
        screens.Step(2f);
        Assert.Equal(TutorialManager.ShopTab.UNLOCKED, TutorialManager.shopTab);
        // It would come up below the lesson's curtain.
        screens.sim.activeWorld.offlineGold = 100.0;
        screens.Step();
        Assert.Equal(UiState.NONE, Ui.state);
    }

    /// <summary>The lesson stops time, and a won rift needs some to end.</summary>
    [Fact]
    public void TheFirstCharmIsTaughtOnlyInARunningRift()
    {
        screens.sim.TrySwitchGameMode(GameMode.RIFT);
        var rift = (ChallengeRift)screens.sim.activeWorld.activeChallenge;
        (rift.numCharmSelection, rift.state) = (1, Challenge.State.WON);
        TutorialManager.firstCharm = TutorialManager.FirstCharm.BEFORE_BEGIN;
        screens.Pass(0.1f);
        Assert.Equal(TutorialManager.FirstCharm.BEFORE_BEGIN, TutorialManager.firstCharm);
        rift.state = Challenge.State.ACTION;
        screens.Pass(0.1f);
        Assert.Equal(TutorialManager.FirstCharm.WARNING, TutorialManager.firstCharm);
        // A notice came over it.
        Ui.state = UiState.GENERAL_POPUP;
        Assert.True(TutorialManager.IsPaused());
        // He looked after his heroes while the charm flew to its place, and the rift ended meanwhile: its result never came.
        (TutorialManager.firstCharm, Ui.state, rift.state) = (TutorialManager.FirstCharm.WAIT_SELECT, UiState.HEROES, Challenge.State.LOST);
        screens.Pass(0.1f);
        Assert.Equal(UiState.CHALLENGE_LOSE, Ui.state);
        (TutorialManager.firstCharm, rift.state) = (TutorialManager.FirstCharm.WARNING, Challenge.State.ACTION);
        // The player was on his way to the daily quest when the charm came.
        Ui.state = UiState.HUB_ACHIEVEMENTS;
        screens.sim.TrySwitchGameMode(GameMode.STANDARD);
        screens.Pass(0.1f);
        Assert.Equal(TutorialManager.FirstCharm.BEFORE_BEGIN, TutorialManager.firstCharm);
    }

    [Fact]
    public void TheWaitingBossIsSpokenOfOnlyWhereHisButtonIs()
    {
        LoseToBoss();
        TutorialManager.fightBossButton = TutorialManager.FightBossButton.WAIT;
        TutorialManager.fightBossButtonTimer = 61f;
        screens.Pass(0.1f);
        Assert.Equal((TutorialManager.FightBossButton.SHOW_BUTTON, false), (TutorialManager.fightBossButton, TutorialManager.CanTotemFire()));
        screens.Tap(Ui.tabBarButtons[2].gameButton);
        Assert.Equal((TutorialManager.FightBossButton.WAIT, true), (TutorialManager.fightBossButton, TutorialManager.CanTotemFire()));
    }

    /// <summary>The heroes lose to a boss while nobody answers: a silent lesson would keep the ring still for no reason that can be seen.</summary>
    [Fact]
    public void ALostBossWaitsUntilTheLessonBeforeHimIsOver()
    {
        LoseToBoss();
        TutorialManager.runeScreen = TutorialManager.RuneScreen.UNLOCKED;
        TutorialManager.fightBossButton = TutorialManager.FightBossButton.BEFORE_BEGIN;
        screens.Pass(0.5f);
        Assert.True(Ui.panelTutorial.imageArrow.Active);
        TutorialManager.EquippedRune();
        screens.Pass(0.5f);
        Assert.Equal(TutorialManager.FightBossButton.WAIT, TutorialManager.fightBossButton);

        // The computer sleeps, and the heroes get past him: he would have held back all lessons until another one won.
        Adventure.LoadTotWave(100);
        screens.Step();
        Assert.Equal(TutorialManager.FightBossButton.BEFORE_BEGIN, TutorialManager.fightBossButton);
    }

    /// <summary>A portrait opens what is ready behind it. The curtain left only the way back to that portrait.</summary>
    [Theory]
    [InlineData(UiState.HEROES_TRINKETS)]
    [InlineData(UiState.HEROES_SKILL)]
    public void EveryPageBehindAPortraitLeadsOnToTheGear(UiState page)
    {
        Ui.selectedHeroGearSkills = screens.sim.activeWorld.heroes[0];
        screens.sim.boughtGears.ForEach(gear => gear.level = 0);
        Ui.state = page;
        TutorialManager.gearScreen = TutorialManager.GearScreen.UNLOCKED;
        screens.Pass(0.5f);
        Assert.True(Ui.panelTutorial.imageBlackCurtain.Holds(Ui.panelGearScreen.buttonTab!.Node));
    }

    /// <summary>It becomes due when a boss has fallen behind the page.</summary>
    [Fact]
    public void TheFirstTrinketWaitsUntilAHamperIsUnpacked()
    {
        TakeOffTrinkets();
        TutorialManager.trinketHeroTab = TutorialManager.TrinketHeroTab.BEFORE_BEGIN;
        Ui.state = UiState.SHOP_LOOTPACK_SUMMARY;
        screens.Pass(0.5f);
        Assert.False(Ui.panelTutorial.isActive);
        Ui.state = UiState.SHOP;
        screens.Pass(0.5f);
        Assert.True(Ui.panelTutorial.isActive);
    }

    /// <summary>He was dressed while a boss kept the lesson silent. It left no way out but to take the trinket from him again.</summary>
    [Fact]
    public void TheFirstTrinketIsExplainedOnWhicheverHeroWearsIt()
    {
        TakeOffTrinkets();
        List<Hero> heroes = screens.sim.activeWorld.heroes;
        heroes[1].GetData().GetDataBase().trinket = screens.sim.allTrinkets[0];
        TutorialManager.trinketHeroTab = TutorialManager.TrinketHeroTab.BEFORE_BEGIN;
        Ui.selectedHeroGearSkills = heroes[0];
        Ui.state = UiState.HEROES_TRINKETS;
        screens.Pass(1f);
        Assert.False(Ui.panelTutorial.isActive);
        Ui.selectedHeroGearSkills = heroes[1];
        screens.Pass(1f);
        screens.Tap(Ui.panelTutorial.buttonOkay);
        Assert.Equal(TutorialManager.TrinketHeroTab.QUEST, TutorialManager.trinketHeroTab);
    }

    /// <summary>Whoever leaves the shelves without a choice can press everything elsewhere, and is led back when he returns.</summary>
    [Theory]
    [InlineData(TutorialManager.TrinketHeroTab.EQUIP)]
    [InlineData(TutorialManager.TrinketHeroTab.EFFECTS)]
    public void TheFirstTrinketCanWait(TutorialManager.TrinketHeroTab step)
    {
        TakeOffTrinkets();
        Ui.selectedHeroGearSkills = screens.sim.activeWorld.heroes[0];
        if (step == TutorialManager.TrinketHeroTab.EFFECTS)
            Ui.selectedHeroGearSkills.GetData().GetDataBase().trinket = screens.sim.allTrinkets[0];
        TutorialManager.trinketHeroTab = step;
        foreach (UiState elsewhere in (UiState[])[UiState.NONE, UiState.HEROES, UiState.HUB])
        {
            Ui.state = elsewhere;
            screens.Pass(1f);
            Assert.False(Ui.panelTutorial.imageBlackCurtain.Enabled);
            // That of another lesson.
            TutorialManager.PressedOkay();
            screens.Step();
        }
        Assert.Equal(step, TutorialManager.trinketHeroTab);
        Ui.state = UiState.HEROES_TRINKETS;
        screens.Pass(1f);
        if (step == TutorialManager.TrinketHeroTab.EQUIP)
        {
            Assert.True(Ui.panelTutorial.imageBlackCurtain.Enabled);
            screens.Tap(Ui.panelTrinketsScreen.buttonEquip!);
            Assert.Equal(UiState.SELECT_TRINKET, Ui.state);
            screens.Pass(1f);
            screens.Tap(Ui.panelSelectTrinket.buttonSelectTrinkets![0].gameButton);
            screens.Pass(1f);
            screens.Tap(Ui.panelSelectTrinket.buttonEquip!);
            screens.Pass(0.5f);
            Assert.Equal(TutorialManager.TrinketHeroTab.EFFECTS, TutorialManager.trinketHeroTab);
        }
        screens.Tap(Ui.panelTutorial.buttonOkay);
        Assert.Equal(TutorialManager.TrinketHeroTab.QUEST, TutorialManager.trinketHeroTab);
    }

    /// <summary>His button has come up, which leads back to him.</summary>
    private void LoseToBoss()
    {
        Adventure.LoadTotWave(1);
        Adventure.hasComeFromBoss = true;
        Adventure.goToBossCooldown = 0f;
    }

    private void TakeOffTrinkets()
    {
        foreach (HeroDataBase hero in screens.sim.allHeroes)
            (hero.trinket, hero.trinketEquipTimer) = (null, 0f);
    }
}
