using System.Reflection;
using System.Text;
using Core;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using Render;
using SaveLoad;
using Services;
using Simulation;
using Ui;

namespace Workbench.Shots;

/// <summary>Any state of the interface, over a game from a save or one after years of play.</summary>
internal static class ScreenShot
{
    private const float FRAME = 1 / 30f;

    public static void Build(Stage stage, UiState state, ShotVerb.Options options)
    {
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        Simulator sim = options.Has("--middle") ? DevTools.MiddleGame.Create(1) : Load(options.Save);
        // A save brings its own.
        if (options.Get("--language") is { } language)
            LM.SelectLanguage(Enum.Parse<Language>(language, ignoreCase: true));
        // Only the lesson that was asked for may cover the screen.
        TutorialManager.sim = sim;
        TutorialManager.Done();
        // It would ask by itself.
        StoreManager.askedToAllowNotifications = state != UiState.GENERAL_POPUP;
        GameMode mode = options.Get("--mode") is { } asked ? Enum.Parse<GameMode>(asked) : GetMode(state);
        PrepareMode(sim, state, mode);
        var ui = new UiManager();
        stage.Canvas.Children.Add(ui);
        Screen.Resize(options.Width, options.Height);
        ui.Init(sim, new SoundManager { muteMusic = true });
        ui.OnScreenSizeChanged(ScreenRes.GetCurrentRes());
        var renderer = new RenderManager(stage);
        ui.ReceivePickups(renderer);
        renderer.OnScreenSizeChanged(ScreenRes.GetCurrentRes());
        stage.Canvas.Behaviours.Add(new Frames(new Main { uiManager = ui, renderManager = renderer, sim = sim }));
        ui.panelGeneralPopup.SetDetails(
            PanelGeneralPopup.State.NONE, LM.Get("NOTIFICATIONS"), LM.Get("NOTIFICATIONS_ALLOW_BODY"), true, () => { }, LM.Get("UI_YES"), () => { }, LM.Get("UI_NO"));
        ui.selectedHeroGearSkills = sim.activeWorld.heroes.FirstOrDefault();
        ui.unlockAboutToBeCollected = sim.worldStandard.unlocks[0];
        if (state == UiState.OFFLINE_EARNINGS)
            (sim.activeWorld.offlineGold, sim.activeWorld.offlineWaveProgression) = (48200, 135);
        SelectPack(ui, sim, options.Get("--pack") ?? nameof(ShopPackLootpackRare));
        // Popups and pages prepare themselves from the screen that they are opened from.
        foreach (UiState step in (UiState[])[UiState.NONE, .. PathTo(state)])
        {
            Log.Guard(() => Open(ui, sim, step, mode));
            for (int i = 0; i < 10; i++)
            {
                stage.Step(FRAME);
                Tweens.Advance(FRAME, FRAME);
            }
        }
        if (options.Get("--lesson") is { } lesson)
            Begin(lesson.Split('='));
    }

    /// <summary>The tutorial's track by its field and the step that it has reached, as in shopTab=IN_TAB.</summary>
    private static void Begin(string[] lesson)
    {
        if (lesson[0] == nameof(TutorialManager.first))
        {
            TutorialManager.first = Enum.Parse<TutorialManager.First>(lesson[1]);
            return;
        }
        FieldInfo track = typeof(TutorialManager).GetField(lesson[0])!;
        track.SetValue(null, Enum.Parse(track.FieldType, lesson[1]));
    }

    /// <summary>The mode in which a screen has most to show.</summary>
    private static GameMode GetMode(UiState state) => state switch
    {
        UiState.HUB_MODE_SETUP or UiState.HUB_MODE_SETUP_HERO or UiState.HUB_MODE_SETUP_TOTEM or UiState.CHALLENGE_WIN or UiState.CHALLENGE_LOSE => GameMode.CRUSADE,
        UiState.CHARM_SELECTING or UiState.RIFT_RUN_CHARMS or UiState.RIFT_SELECT_POPUP or UiState.RIFT_EFFECTS_INFO => GameMode.RIFT,
        _ => GameMode.STANDARD,
    };

    /// <summary>The mode is played, waits for its team, or has a result to show.</summary>
    private static void PrepareMode(Simulator sim, UiState state, GameMode mode)
    {
        Challenge.State? due = state switch
        {
            UiState.HUB_MODE_SETUP or UiState.HUB_MODE_SETUP_HERO or UiState.HUB_MODE_SETUP_TOTEM or UiState.RIFT_SELECT_POPUP or UiState.RIFT_EFFECTS_INFO => Challenge.State.SETUP,
            UiState.CHALLENGE_WIN => Challenge.State.WON,
            UiState.CHALLENGE_LOSE => Challenge.State.LOST,
            _ => null,
        };
        World world = sim.GetWorld(mode);
        world.activeChallenge.state = due ?? world.activeChallenge.state;
        if (due == Challenge.State.SETUP)
            (world.totem, world.heroes) = (null, []);
        else
            sim.TrySwitchGameMode(mode);
    }

    /// <summary>What the shop's popups show; a timed offer also stands in the shop.</summary>
    private static void SelectPack(UiManager ui, Simulator sim, string name)
    {
        ui.selectedShopPack = (ShopPack)Activator.CreateInstance(typeof(ShopPack).Assembly.GetType("Simulation." + name)!)!;
        if (!ui.selectedShopPack.isOffer)
            return;
        ui.selectedShopPack.timeStart = TrustedTime.Get();
        sim.shopPackOffer = ui.selectedShopPack;
    }

    // Some screens show what has just happened.
    private static void Open(UiManager ui, Simulator sim, UiState screen, GameMode mode)
    {
        switch (screen)
        {
            case UiState.HUB_MODE_SETUP:
                ui.OnClickedGameMode(mode);
                return;
            case UiState.SHOP_LOOTPACK_OPENING or UiState.SHOP_SKINPACK_OPENING:
                ui.BuyShopPack();
                return;
            case UiState.SHOP_LOOTPACK_SUMMARY:
                sim.OpenLootpack(ui.selectedShopPack!);
                ui.shopLootpackOpening.SetLootpack(ui.selectedShopPack!);
                ui.shopLootpackSummary.SetPack(ui.selectedShopPack!);
                ui.SetShopLootpackSummaryScreen();
                ui.shopLootpackSummary.chestSpine.Open();
                break;
            case UiState.HEROES_EVOLVE:
                ui.OnClickedGearEvolveButton();
                return;
            case UiState.HUB_DATABASE_EVOLVE:
                ui.OnClickedDatabaseEvolveButton();
                return;
            case UiState.ARTIFACTS_REROLL:
                ui.panelArtifactScroller.selectedArtifactIndex = 0;
                ui.OnClickedArtifactReroll();
                return;
            case UiState.AD_POPUP:
                ui.panelAdPopup.SetDetails(CurrencyType.GOLD, 4.2e6, false);
                break;
            case UiState.CHARM_INFO_POPUP:
                ui.charmInfoPopup.selectedCharmId = CharmIds.BodyBlock;
                break;
            case UiState.SHOP_MINE:
                ui.OnClickedMine(sim.mineToken);
                return;
            case UiState.CURRENCY_WARNING:
                ui.panelCurrencyWarning.SetCurrency(PanelCurrencyWarning.PopupType.TOKENS);
                break;
        }
        ui.state = screen;
    }

    /// <summary>The screens that a player passes on the way.</summary>
    private static UiState[] PathTo(UiState state) => state switch
    {
        UiState.HEROES_GEAR or UiState.HEROES_SKILL or UiState.HEROES_NEW or UiState.HEROES_RUNES => [UiState.HEROES, state],
        UiState.HEROES_EVOLVE or UiState.CHANGE_SKIN => [UiState.HEROES, UiState.HEROES_GEAR, state],
        UiState.SKIN_BUYING_WARNING => [UiState.HEROES, UiState.HEROES_GEAR, UiState.CHANGE_SKIN, state],
        UiState.HUB_DATABASE_EVOLVE => [UiState.HUB, UiState.HUB_DATABASE_HEROES, state],
        UiState.MODE_UNLOCKS or UiState.MODE_PRESTIGE or UiState.MODE_MERCHANT_ITEM_SELECT => [UiState.MODE, state],
        UiState.ARTIFACTS_CRAFT or UiState.ARTIFACTS_REROLL or UiState.ARTIFACTS_INFO => [UiState.ARTIFACTS, state],
        UiState.HEROES_TRINKETS => [UiState.HEROES, state],
        UiState.SELECT_TRINKET => [UiState.HEROES, UiState.HEROES_TRINKETS, state],
        UiState.SHOP_LOOTPACK_SELECT or UiState.SHOP_CHARM_PACK_SELECT or UiState.SHOP_TRINKET_OPEN_POPUP or UiState.BUY_FLASH_OFFER_CHARM
            or UiState.SHOP_MINE => [UiState.SHOP, state],
        UiState.CURRENCY_WARNING => [UiState.MODE, state],
        UiState.SHOP_LOOTPACK_OPENING or UiState.SHOP_LOOTPACK_SUMMARY or UiState.SHOP_SKINPACK_OPENING => [UiState.SHOP, UiState.SHOP_LOOTPACK_SELECT, state],
        UiState.HUB_MODE_SETUP_HERO or UiState.HUB_MODE_SETUP_TOTEM or UiState.RIFT_SELECT_POPUP or UiState.RIFT_EFFECTS_INFO => [UiState.HUB, UiState.HUB_MODE_SETUP, state],
        UiState.HUB_CHARMS => [UiState.HUB, state],
        UiState.CHARM_INFO_POPUP => [UiState.HUB, UiState.HUB_CHARMS, state],
        UiState.HUB_CREDITS => [UiState.HUB, UiState.HUB_OPTIONS, state],
        UiState.HUB_MODE_SETUP => [UiState.HUB, state],
        _ => [state],
    };

    private static Simulator Load(string? save)
    {
        if (save == null)
            return ShownGame.Create();

        string text = File.ReadAllText(save).Trim();
        if (!text.StartsWith('{'))
            text = Encoding.UTF8.GetString(Convert.FromBase64String(text));
        var main = new Main();
        main.LoadSim(SaveLoadManager.Load(text), true);
        return main.sim;
    }

    private sealed class Frames(Main main) : Behaviour, IFrameStep
    {
        public void Step(float dt)
        {
            Clock.Advance(dt);
            UiCommand? command = main.uiManager.GetCommand();
            if (main.uiManager.state == UiState.NONE)
                main.sim.Update(dt, main.taps, command);
            else
                command?.Apply(main.sim);
            main.sim.ClearSounds();
            main.UpdateRender();
            main.UpdateUi(dt);
            UiManager.sounds.Clear();
        }
    }
}
