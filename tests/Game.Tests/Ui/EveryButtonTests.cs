using Engine.Scene;

namespace Tests;

/// <summary>Somebody who presses everything that can be pressed, in a game after years of play.</summary>
public sealed class EveryButtonTests : IDisposable
{
    private static readonly UiState[] screensOfTheRun =
    [
        UiState.NONE, UiState.MODE, UiState.HEROES, UiState.ARTIFACTS, UiState.SHOP, UiState.HEROES_GEAR, UiState.HEROES_SKILL, UiState.HEROES_NEW,
        UiState.HEROES_RUNES, UiState.MODE_UNLOCKS, UiState.MODE_PRESTIGE, UiState.MODE_MERCHANT_ITEM_SELECT, UiState.SHOP_LOOTPACK_SELECT, UiState.RIFT_RUN_CHARMS,
        UiState.CHARM_SELECTING, UiState.SHOP_CHARM_PACK_SELECT, UiState.SHOP_CHARM_PACK_OPENING, UiState.BUY_FLASH_OFFER_CHARM,
        UiState.HEROES_TRINKETS, UiState.SELECT_TRINKET, UiState.SHOP_TRINKET_OPEN_POPUP, UiState.SHOP_MINE,
    ];

    private static readonly UiState[] pagesOfTheHub =
    [
        UiState.HUB, UiState.HUB_OPTIONS, UiState.HUB_CREDITS, UiState.HUB_ARTIFACTS, UiState.HUB_SHOP, UiState.HUB_DATABASE_HEROES,
        UiState.HUB_DATABASE_TOTEMS, UiState.HUB_DATABASE_TRINKETS, UiState.HUB_CHARMS, UiState.CHARM_INFO_POPUP, UiState.HUB_ACHIEVEMENTS,
    ];

    /// <summary>Popups ask the page below them what to show.</summary>
    private static readonly Dictionary<UiState, UiState> pagesBelow = new()
    {
        [UiState.ARTIFACTS_INFO] = UiState.HUB_ARTIFACTS,
        [UiState.ARTIFACTS_REROLL] = UiState.HUB_ARTIFACTS,
        [UiState.CHANGE_SKIN] = UiState.HUB_DATABASE_HEROES,
        [UiState.SKIN_BUYING_WARNING] = UiState.CHANGE_SKIN,
        [UiState.RIFT_SELECT_POPUP] = UiState.HUB_MODE_SETUP,
        [UiState.RIFT_EFFECTS_INFO] = UiState.HUB_MODE_SETUP,
    };

    private readonly Screens screens = Screens.Grown();
    private UiManager Ui => screens.ui;

    public void Dispose() => screens.Dispose();

    [Theory]
    [InlineData(GameMode.STANDARD)]
    [InlineData(GameMode.CRUSADE)]
    [InlineData(GameMode.RIFT)]
    public void NoButtonIsDead(GameMode mode)
    {
        UiManager.DEBUGDontShowTransitionInEditor = true;
        screens.sim.flashOfferBundle = FlashOfferFactory.CreateRandomBundle(screens.sim);
        var buttons = new List<GameButton>();
        Ui.Node.FindAll(buttons);
        foreach (UiState screen in (UiState[])[.. screensOfTheRun.Where(screen => Has(mode, screen)), .. pagesOfTheHub, .. pagesBelow.Keys])
        {
            Open(screen, mode);
            int pressed = 0;
            foreach (GameButton button in buttons.Where(CanTap))
            {
                Assert.True(button.onClick != null || button.onDown != null, $"{button.Node.Parent} has a button on {screen} that does nothing.");
                screens.Tap(button);
                pressed++;
                Open(screen, mode);
            }
            Assert.True(pressed > 0, $"Nothing leads away from {screen}.");
        }
    }

    // Rifts are played without a ring, and only they have charms.
    private static bool Has(GameMode mode, UiState screen) => screen switch
    {
        UiState.HEROES_RUNES => mode != GameMode.RIFT,
        UiState.RIFT_RUN_CHARMS or UiState.CHARM_SELECTING => mode == GameMode.RIFT,
        _ => true,
    };

    private void Open(UiState screen, GameMode mode)
    {
        Ui.state = UiState.NONE;
        screens.sim.GetWorld(mode).activeChallenge.state = Challenge.State.ACTION;
        screens.sim.TrySwitchGameMode(mode);
        Ui.selectedHeroGearSkills = screens.sim.worldStandard.heroes[0];
        Ui.charmInfoPopup.selectedCharmId = CharmIds.BodyBlock;
        Ui.panelMine.selected = screens.sim.mineScrap;
        Ui.selectedShopPack = screens.sim.lootpacks[1];
        OpenAfterPageBelow(screen);
        screens.Pass(0.7f);
    }

    private void OpenAfterPageBelow(UiState screen)
    {
        if (pagesBelow.TryGetValue(screen, out UiState below))
        {
            OpenAfterPageBelow(below);
            screens.Step();
        }
        if (screen == UiState.ARTIFACTS_REROLL)
        {
            Ui.panelArtifactScroller.selectedArtifactIndex = 0;
            Ui.OnClickedArtifactReroll();
            screens.Pass(2.5f);
            return;
        }
        Ui.state = screen;
    }

    private bool CanTap(GameButton button)
    {
        if (!button.Node.ActiveInHierarchy || !button.interactable)
            return false;
        Node? target = screens.stage.TargetAt(screens.GetPixel(button));
        while (target != null && target.Get<GameButtonHandler>() == null)
            target = target.Parent;
        return target?.Get<GameButtonHandler>()!.gameButton == button;
    }
}
