using System.Reflection;

namespace Tests;

public sealed class HudTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();
    private UiManager Ui => screens.ui;
    private World World => screens.sim.activeWorld;

    public void Dispose() => screens.Dispose();

    /// <summary>The boss has all ten steps behind it; the next stage scrolls in and begins anew.</summary>
    [Theory]
    [InlineData(55, 10, "4", "screens/hud#node-normal-active")]
    [InlineData(56, 0, "5", "screens/hud#node-boss-active")]
    [InlineData(62, 6, "5", "screens/hud#node-boss-active")]
    public void TheStageMapTellsStageAndWave(int totWave, int steps, string stage, string node)
    {
        StageBar bar = Ui.stageBar;
        World.activeChallenge.LoadTotWave(totWave);
        screens.Pass(1.2f);
        Assert.Equal(steps, bar.lines.Count(line => line.Picture == bar.spriteLineActive));
        Assert.Equal((stage, node), (bar.nodeTexts[0].Text, bar.nodes[0].Picture!.Name));
        Assert.Equal((0f, 341f), (bar.nodes[0].X, bar.nodes[1].X));
    }

    [Fact]
    public void ABadgeJumpsWhenItsNumberChanges()
    {
        var badge = new NotificationBadge { numNotifications = 1 };
        float Largest() => Enumerable.Range(0, 60).Max(_ =>
        {
            badge.VhoUpdate(1f / 60f);
            return badge.Node.Scale.X;
        });
        Largest();
        badge.numNotifications = 2;
        Assert.Equal(1.2f, Largest(), 0.01f);
        Assert.Equal(1f, badge.Node.Scale.X);
    }

    [Fact]
    public void ANewRunBeginsAtTheSignBeforeTheFirstStage()
    {
        World.activeChallenge.LoadTotWave(0);
        screens.Pass(0.1f);
        Assert.Equal(["", "1"], Ui.stageBar.nodeTexts.Take(2).Select(text => text.Text));
        Assert.Equal(string.Format(LM.Get("UI_WAVE_X"), 1, 10), Ui.textWaveName.Text);
    }

    [Fact]
    public void AStartShowsTheStageAtOnce()
    {
        World.activeChallenge.LoadTotWave(11 * 15 + 3);
        Ui.stageBar.Init();
        screens.Step();
        Assert.Equal(("15", 0f), (Ui.stageBar.nodeTexts[0].Text, Ui.stageBar.animTimer));
    }

    [Fact]
    public void WhoComesBackFromAPageSeesTheStageThatTheFightHasReached()
    {
        Ui.state = UiState.SHOP;
        screens.Pass(0.7f);
        for (int stage = 10; stage <= 16; stage++)
        {
            World.activeChallenge.LoadTotWave(11 * stage + 1);
            screens.Pass(0.2f);
        }
        Ui.state = UiState.NONE;
        screens.Step();
        Assert.True(Ui.stageBar.Node.ActiveInHierarchy);
        Assert.Equal("16", Ui.stageBar.nodeTexts[0].Text);
    }

    [Fact]
    public void TotalsAreCountedBehindAPopup()
    {
        Ui.state = UiState.MODE;
        screens.Step();
        Ui.panelGeneralPopup.state = PanelGeneralPopup.State.MODE;
        Ui.state = UiState.GENERAL_POPUP;
        screens.sim.tokens.InitZero();
        screens.sim.tokens.Increment(77);
        screens.Step();
        Assert.Equal("77", Ui.menuShowCurrency[0].text.Text);

        // A question over the battle may come in the frame in which a page closes.
        Ui.panelGeneralPopup.state = PanelGeneralPopup.State.NONE;
        Ui.state = UiState.GENERAL_POPUP;
        screens.Step();
        Assert.Equal((true, false), (Ui.textGold.ActiveInHierarchy, Ui.menuShowCurrency[0].Node.Active));
    }

    [Fact]
    public void TheNextRewardIsAnnouncedWhenTheLastOneHasCome()
    {
        World.activeChallenge.LoadTotWave(1);
        World.maxStageReached = 20;
        World.unlocks[0].isCollected = World.unlocks[^1].isCollected = false;
        screens.Pass(0.1f);
        Assert.False(Ui.panelNextUnlockStage.Node.Active);
        World.unlocks[0].isCollected = true;
        World.activeChallenge.LoadTotWave(ChallengeStandard.NUM_WAVES_PER_STAGE);
        screens.Pass(0.1f);
        Assert.False(Ui.panelNextUnlockStage.Node.Active);
        World.activeChallenge.LoadTotWave(1);
        screens.Pass(0.1f);
        Assert.True(Ui.panelNextUnlockStage.Node.Active);
    }

    /// <summary>Coins that land one after the other never make the icon jump.</summary>
    [Theory]
    [InlineData(0.05f, 0.06f)]
    [InlineData(0.13f, 0.11f)]
    [InlineData(0.20f, 0.03f)]
    [InlineData(0.22f, 0.01f)]
    public void TheGoldIconPulsesOnFromWhereItIs(float time, float after)
    {
        Ui.imageGoldAnimTimer = time;
        UiManager.imageGoldWorldToAnim = World;
        screens.Step(0.01f);
        Assert.Equal(after, Ui.imageGoldAnimTimer, 4);
    }

    [Fact]
    public void TheRingsChargeFillsAndDrains()
    {
        var ring = (TotemLightning)World.totem!;
        int pieces = ring.GetChargeReq() - 1;
        PanelRing panel = Ui.panelRing;
        ring.charge = pieces;
        screens.Step();
        Assert.Equal(pieces, panel.barsLayout.children.Count);
        Assert.All(panel.barsLayout.children, piece => Assert.True(piece.Get<RingBar>()!.imageOn.Enabled));

        ring.charge = 0;
        screens.Pass(0.3f);
        Assert.InRange(panel.onCount, 1, pieces - 1);
        screens.Pass(0.4f);
        Assert.Equal(0, panel.onCount);
    }

    [Fact]
    public void ClocksOfItemsKeepTheirPlaces()
    {
        World.shieldTimeLeft = 5f;
        World.goldBoostTimeLeft = 50f;
        World.powerupReviveTimeLeft = 9f;
        screens.Pass(0.5f);
        Assert.Equal(["5", "50", "9"], Ui.merchantItemTimers.Where(timer => timer.Node.Active).Select(timer => timer.text.Text));
        Assert.Equal(Ui.merchantItemTimers[2].imageIcon.Position, UiManager.POS_POWERUP_REVIVE_FLY);
        Assert.Equal(Ui.merchantItemTimers[3].imageIcon.Position, UiManager.POS_POWERUP_COOLDOWN_FLY);

        World.shieldTimeLeft = 0f;
        screens.Step();
        Assert.True(Ui.merchantItemTimers[0].IsFadingOut());
        Assert.Equal(typeof(MerchantItemGoldBoost), Ui.merchantItemTimers[1].itemType);

        World.shieldTimeLeft = 7f;
        screens.Pass(0.5f);
        Assert.Equal(("7", 1f), (Ui.merchantItemTimers[0].text.Text, Ui.merchantItemTimers[0].text.Alpha));
    }

    /// <summary>What starts a time in the world shows it with its picture, and the time runs out.</summary>
    [Theory]
    [InlineData(GameMode.STANDARD)]
    [InlineData(GameMode.CRUSADE)]
    [InlineData(GameMode.RIFT)]
    public void EveryItemThatRunsHasItsClock(GameMode mode)
    {
        screens.sim.GetWorld(mode).activeChallenge.state = Challenge.State.ACTION;
        screens.sim.TrySwitchGameMode(mode);
        FieldInfo[] times = [.. typeof(World).GetFields().Where(field => field.Name.EndsWith("TimeLeft"))];
        float GetTimeLeft() => times.Sum(time => (float)time.GetValue(World)!);
        int running = 0;
        foreach (MerchantItem item in World.merchantItems)
        {
            World.ResetMerchantItems();
            item.level = 0;
            item.Apply(screens.sim);
            float timeLeft = GetTimeLeft();
            if (timeLeft == 0f)
                continue;
            running++;
            screens.Pass(0.1f);
            MerchantItemTimer? clock = Ui.merchantItemTimers.FirstOrDefault(timer => timer.Node.Active && timer.itemType == item.GetType());
            Assert.True(clock != null, $"Nothing shows how long {item.GetId()} still runs.");
            Assert.True(clock.imageIcon.Picture is { IsMissing: false }, $"The clock of {item.GetId()} has no picture.");
            World.Update(0.05f, null);
            Assert.True(GetTimeLeft() < timeLeft, $"{item.GetId()} never ends.");
        }
        Assert.NotEqual(0, running);
    }

    /// <summary>A run that is paused right after a tick stays silent.</summary>
    [Fact]
    public void EachOfTheLastSecondsTicksOnce()
    {
        PanelTopHudChallenge panel = Ui.panelTopHudChallengeTimeWave;
        foreach (float time in (float[])[10.02f, 10.01f, 9.99f, 9.98f, 9.01f, 8.99f, 8.99f, 8.99f])
            panel.SetTime(time, 0.02f);
        Assert.Equal(2, UiManager.sounds.Count);
    }

    /// <summary>Each total is shown once, however many pickups lie there; the hidden ones wait beyond the edge.</summary>
    [Fact]
    public void CollectedCurrenciesShowTheirTotals()
    {
        for (int i = 0; i < 3; i++)
            World.drops.Add(new DropCurrency(CurrencyType.SCRAPS, 1.0) { state = Drop.State.GROUND });
        World.drops.Add(new DropCurrency(CurrencyType.GOLD, 1.0) { state = Drop.State.GROUND });
        screens.Pass(0.5f);
        Assert.Equal([-230f, 0f], Ui.panelCurrencySides.Select(panel => panel.Node.X));
        Assert.Equal(screens.sim.scraps.GetString(), Ui.panelCurrencySides[0].panelCurrency.text.Text);
        World.drops.Clear();
        screens.Pass(5f);
        Assert.Equal(0f, Ui.panelCurrencySides[0].Node.X);
    }

    [Fact]
    public void AFinishedQuestStandsStillWhileItCountsOn()
    {
        DailyQuestIndicator indicator = Ui.dailyQuestIndicatorWidget;
        screens.sim.hasDailies = true;
        screens.sim.dailyQuest = new DailyQuestKillEnemiesEasy();
        bool PopsAt(int progress)
        {
            screens.sim.dailyQuest.progress = progress;
            screens.Step();
            bool pops = indicator.tween is { IsPlaying: true };
            screens.Pass(1f);
            return pops;
        }
        int goal = screens.sim.dailyQuest.goal;
        Assert.Equal([true, true, false], new[] { goal - 1, goal, goal + 1 }.Select(PopsAt));
    }

    [Fact]
    public void ASkillIsUsedWithItsButton()
    {
        Assert.Equal(ButtonSkillAnim.State.AVAILABLE, Ui.buttonSkillAnims[0].state);
        screens.Tap(Ui.buttonSkills[0]);
        screens.sim.Update(Screens.FRAME, null, Ui.GetCommand());
        screens.Step();
        Assert.Equal(ButtonSkillAnim.State.ACTIVE, Ui.buttonSkillAnims[0].state);
        Assert.False(Ui.buttonSkills[0].interactable);
    }

    [Fact]
    public void ADoubleClickBeginsASkillAndASecondTapEndsIt()
    {
        int lord = World.heroes.FindIndex(hero => hero.GetId() == HeroIds.WARLOCK);
        bool IsEnding() => screens.sim.GetMainSkillIsToggling()[lord];
        screens.Tap(Ui.buttonSkills[lord]);
        screens.Step();
        screens.Tap(Ui.buttonSkills[lord]);
        screens.Step();
        Assert.Equal((ButtonSkillAnim.State.ACTIVE, false), (Ui.buttonSkillAnims[lord].state, IsEnding()));
        screens.Pass(0.5f);
        screens.Tap(Ui.buttonSkills[lord]);
        screens.Step();
        Assert.True(IsEnding());
    }

    /// <summary>One boss button takes the other's place, under a hand that may click twice.</summary>
    [Fact]
    public void ADoubleClickFightsTheBossOnce()
    {
        var adventure = (ChallengeStandard)World.activeChallenge;
        adventure.LoadTotWave(11 * 30 - 1);
        (adventure.hasComeFromBoss, adventure.goToBossCooldown) = (true, 0f);
        screens.Pass(1f);
        screens.Tap(Ui.buttonFightBoss);
        Assert.True(Ui.buttonLeaveBoss.Node.ActiveInHierarchy);
        screens.Tap(Ui.buttonLeaveBoss);
        Assert.True(adventure.IsThereAliveNonleavingBoss());
        screens.Pass(0.5f);
        screens.Tap(Ui.buttonLeaveBoss);
        Assert.False(adventure.IsThereAliveNonleavingBoss());
    }
}
