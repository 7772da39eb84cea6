using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using SkiaSharp;

namespace Tests;

public sealed class MenuTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();
    private UiManager Ui => screens.ui;

    public void Dispose()
    {
        Pictures.Immediate = false;
        screens.Dispose();
    }

    [Fact]
    public void EveryScreenOpensOverTheBattle()
    {
        SelectWhatScreensShow();
        Wiring.Check(Ui.Node);
        foreach (UiState state in Enum.GetValues<UiState>())
        {
            Ui.state = state;
            Assert.Equal(state, Ui.state);
            Ui.state = UiState.NONE;
        }
    }

    /// <summary>Behind these the place isn't drawn. In the last size the page's edge lies between two rows of pixels.</summary>
    [Theory]
    [InlineData(410, 820)]
    [InlineData(360, 641)]
    public void NothingShowsThroughAPageThatHidesThePlace(int width, int height)
    {
        SelectWhatScreensShow();
        Pictures.Immediate = true;
        Screen.Resize(width, height);
        screens.stage.Resize(width, height);
        Ui.OnScreenSizeChanged(ScreenRes.GetCurrentRes());
        using var bitmap = new SKBitmap(new SKImageInfo(width, height));
        using var canvas = new SKCanvas(bitmap);
        byte[] Draw(SKColor ground)
        {
            canvas.Clear(ground);
            screens.stage.Draw(canvas);
            return bitmap.GetPixelSpan().ToArray();
        }

        List<UiState> hiding = [];
        List<UiState> open = [];
        foreach (UiState state in Enum.GetValues<UiState>())
        {
            Ui.state = state;
            Tweens.Advance(1f, 1f);
            if (!Ui.IsUiHidingPlace())
                continue;
            hiding.Add(state);
            // From the second drawing on, panels are shown from kept pixels.
            Draw(SKColors.Magenta);
            if (!Draw(SKColors.Magenta).AsSpan().SequenceEqual(Draw(SKColors.Lime)))
                open.Add(state);
        }

        Assert.Empty(open);
        Assert.Contains(UiState.HEROES, hiding);
    }

    /// <summary>Else the battle's music and blows would be heard in the middle of the hub.</summary>
    [Theory]
    [InlineData(UiState.HUB_ARTIFACTS, UiState.ARTIFACTS, UiState.ARTIFACTS_CRAFT)]
    [InlineData(UiState.HUB_ARTIFACTS, UiState.ARTIFACTS, UiState.ARTIFACTS_REROLL)]
    [InlineData(UiState.HUB_SHOP, UiState.SHOP, UiState.GENERAL_POPUP)]
    public void WhatOpensInTheHubBelongsToIt(UiState page, UiState tab, UiState popup)
    {
        Ui.panelGeneralPopup.state = PanelGeneralPopup.State.SHOP;
        foreach (UiState below in (UiState[])[page, tab])
        {
            Ui.state = below;
            Ui.state = popup;
            Assert.Equal(below == page, Ui.IsInHubMenus());
        }
    }

    [Fact]
    public void ANewGameShowsNothingOfTheOneBefore()
    {
        Ui.selectedHeroGearSkills = screens.sim.worldStandard.heroes[0];
        Ui.state = UiState.HEROES_GEAR;
        // On the way to the hub, where a lesson was about to open the rifts.
        Ui.panelTransitionSpine.StartAnim(UiState.HUB);
        Ui.panelHub.buttonGameModeRift.forceLockState = true;
        screens.Step();

        screens.sim = new Simulator();
        TutorialManager.sim = screens.sim;
        screens.sim.InitZero();
        Ui.ShowOtherGame(screens.sim);
        screens.Pass(1f);
        Assert.Equal((UiState.NONE, false), (Ui.state, Ui.panelHub.buttonGameModeRift.forceLockState));
        Assert.Null(Ui.selectedHeroGearSkills);
    }

    [Fact]
    public void TabsOpenSwitchAndClose()
    {
        GameButton Tab(int i) => Ui.tabBarButtons[i].gameButton;
        screens.Tap(Tab(2));
        Assert.Equal(UiState.HEROES, Ui.state);
        Assert.False(Ui.IsUiCoveringGame());
        // A double click opens it, too.
        screens.Tap(Tab(2));
        Assert.Equal(UiState.HEROES, Ui.state);
        screens.Pass(0.5f);
        Assert.True(Ui.IsUiCoveringGame());

        screens.Tap(Tab(4));
        Assert.Equal(UiState.SHOP, Ui.state);
        screens.Tap(Ui.buttonMenuTopBack);
        Assert.Equal(UiState.NONE, Ui.state);
        screens.Pass(0.6f);

        screens.Tap(Tab(2));
        screens.Pass(0.5f);
        screens.Tap(Tab(2));
        Assert.Equal(UiState.NONE, Ui.state);

        TutorialManager.shopTab = TutorialManager.ShopTab.BEFORE_BEGIN;
        screens.Step();
        screens.Tap(Tab(4));
        Assert.Equal(UiState.NONE, Ui.state);
    }

    [Fact]
    public void TheHubComesBehindTheCurtain()
    {
        screens.Tap(Ui.tabBarButtons[0].gameButton);
        Assert.Equal(UiState.NONE, Ui.state);
        screens.Pass(0.7f);
        Assert.Equal(UiState.NONE, Ui.state);
        screens.Pass(0.2f);
        Assert.Equal(UiState.HUB, Ui.state);
        Assert.True(Ui.panelTransitionSpine.spineAnim.Active);
        screens.Pass(0.5f);
        Assert.False(Ui.panelTransitionSpine.spineAnim.Active);
    }

    [Fact]
    public void TheCurtainLeadsOutOfAPageThatFails()
    {
        Ui.state = UiState.MODE;
        Ui.panelMode = null!;
        UiManager.resetButtonStates = true;
        Assert.Throws<NullReferenceException>(() => screens.Step());
        // Else nobody could hold a button any more.
        Assert.False(UiManager.resetButtonStates);
        Ui.panelTransitionSpine.StartAnim(UiState.HUB);
        for (int i = 0; i < 60; i++)
            Record.Exception(() => screens.Step());
        Assert.Equal(UiState.HUB, Ui.state);
    }

    [Theory]
    [InlineData(UiState.MODE_PRESTIGE, UiState.MODE)]
    [InlineData(UiState.HEROES_GEAR, UiState.HEROES)]
    [InlineData(UiState.HEROES, UiState.NONE)]
    [InlineData(UiState.HUB_SHOP, UiState.HUB)]
    [InlineData(UiState.SHOP_LOOTPACK_OPENING, UiState.SHOP_LOOTPACK_OPENING)]
    public void TheBackKeyLeavesAScreen(UiState from, UiState to)
    {
        Ui.selectedShopPack = screens.sim.lootpacks[0];
        Ui.BuyShopPack();
        Ui.state = from;
        Input.AddKey(Key.Back);
        screens.Step();
        Assert.Equal(to, Ui.state);
    }

    [Fact]
    public void InALessonTheBackKeyStillLeavesAPage()
    {
        TutorialManager.first = TutorialManager.First.FIGHT_RING_2;
        Ui.state = UiState.HEROES_NEW;
        Input.AddKey(Key.Back);
        screens.Step();
        Assert.Equal(UiState.HEROES, Ui.state);
    }

    [Fact]
    public void InTheHubsShopTheBackKeyReturnsToIt()
    {
        Ui.state = UiState.HUB_SHOP;
        Ui.state = UiState.SHOP_LOOTPACK_SELECT;
        Input.AddKey(Key.Back);
        screens.Step();
        Assert.Equal(UiState.HUB_SHOP, Ui.state);
    }

    private void SelectWhatScreensShow()
    {
        Hero hero = screens.sim.worldStandard.heroes[0];
        Ui.selectedHeroGearSkills = hero;
        Ui.panelHeroSkinChanger.selectedSkin = hero.GetData().GetDataBase().equippedSkin;
    }
}
