using Engine.Scene;

namespace Tests;

/// <summary>Somebody who presses everything that can be pressed, in a game after years of play and in one of some weeks.</summary>
public sealed class EveryButtonTests : IDisposable
{
    /// <summary>They show something that has just happened, and have tests of their own.</summary>
    private static readonly HashSet<UiState> momentary =
    [
        UiState.MODE_UNLOCK_REWARD, UiState.OFFLINE_EARNINGS, UiState.CHALLENGE_WIN, UiState.CHALLENGE_LOSE, UiState.AD_POPUP, UiState.UPDATE_REQUIRED,
        UiState.GENERAL_POPUP, UiState.CURRENCY_WARNING, UiState.XIAOMI_WARNING_POPUP, UiState.HEROES_EVOLVE, UiState.HUB_DATABASE_EVOLVE,
        UiState.SHOP_LOOTPACK_OPENING, UiState.SHOP_LOOTPACK_SUMMARY, UiState.SHOP_SKINPACK_OPENING, UiState.ARTIFACTS_CRAFT,
    ];

    /// <summary>Popups ask the page below them what to show.</summary>
    private static readonly Dictionary<UiState, UiState> pagesBelow = new()
    {
        [UiState.ARTIFACTS_INFO] = UiState.HUB_ARTIFACTS,
        [UiState.ARTIFACTS_REROLL] = UiState.HUB_ARTIFACTS,
        [UiState.CHANGE_SKIN] = UiState.HUB_DATABASE_HEROES,
        [UiState.SKIN_BUYING_WARNING] = UiState.CHANGE_SKIN,
        [UiState.HUB_MODE_SETUP_TOTEM] = UiState.HUB_MODE_SETUP,
        [UiState.HUB_MODE_SETUP_HERO] = UiState.HUB_MODE_SETUP,
        [UiState.RIFT_SELECT_POPUP] = UiState.HUB_MODE_SETUP,
        [UiState.RIFT_EFFECTS_INFO] = UiState.HUB_MODE_SETUP,
    };

    private Screens screens;
    private int numBought;
    private UiManager Ui => screens.ui;

    public void Dispose() => screens.Dispose();

    [Theory]
    [InlineData(GameMode.STANDARD, true)]
    [InlineData(GameMode.STANDARD, false)]
    [InlineData(GameMode.CRUSADE, false)]
    [InlineData(GameMode.RIFT, false)]
    public void NoButtonIsDead(GameMode mode, bool isYoung)
    {
        screens = isYoung ? Screens.Middle() : Screens.Grown();
        UiManager.DEBUGDontShowTransitionInEditor = true;
        screens.sim.AddCharmCard(CharmIds.BodyBlock, 1);
        screens.sim.flashOfferBundle = FlashOfferFactory.CreateRandomBundle(screens.sim);
        var buttons = new List<GameButton>();
        Ui.Node.FindAll(buttons);
        foreach (UiState screen in Enum.GetValues<UiState>().Where(screen => !momentary.Contains(screen) && Has(mode, screen)))
        {
            Open(screen, mode);
            int pressed = 0;
            foreach (GameButton button in buttons.Where(CanTap))
            {
                Assert.True(button.onClick != null || button.onDown != null, $"{button.Node.Parent} has a button on {screen} that does nothing.");
                Tap(button);
                pressed++;
                Open(screen, mode);
            }
            Assert.True(pressed > 0, $"Nothing leads away from {screen}.");
        }
        Assert.True(numBought > 0, "Nothing is for sale.");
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
        OpenAfterPageBelow(screen, mode);
        screens.Pass(0.7f);
    }

    private void OpenAfterPageBelow(UiState screen, GameMode mode)
    {
        if (pagesBelow.TryGetValue(screen, out UiState below))
        {
            OpenAfterPageBelow(below, mode);
            screens.Step();
        }
        switch (screen)
        {
            case UiState.HUB_MODE_SETUP:
                screens.sim.GetWorld(mode).activeChallenge.state = Challenge.State.SETUP;
                Ui.OnClickedGameMode(mode);
                break;
            case UiState.ARTIFACTS_REROLL:
                Ui.panelArtifactScroller.isLookingAtMythical = false;
                Ui.panelArtifactScroller.selectedArtifactIndex = 0;
                Ui.OnClickedArtifactReroll();
                screens.Pass(2.5f);
                break;
            default:
                Ui.state = screen;
                break;
        }
    }

    /// <summary>Whoever buys something pays what the button says. Next to the wealth of years no price could be seen.</summary>
    private void Tap(GameButton button)
    {
        Simulator sim = screens.sim;
        ButtonUpgradeAnim? tag = button.raycastTarget.Get<ButtonUpgradeAnim>();
        Currency? purse = Array.Find(
            [sim.activeWorld.gold, sim.credits, sim.mythstones, sim.scraps, sim.tokens, sim.aeons],
            purse => ButtonUpgradeAnim.GetIconTypeFromCurrency(purse.type) == tag?.iconUpType);
        if (purse == null || tag!.textUp.Text is not [>= '0' and <= '9', ..] price)
        {
            screens.Tap(button);
            return;
        }
        double wealth = purse.GetAmount(), enough = 2 * Parse(price);
        purse.InitZero();
        purse.Increment(enough);
        screens.Tap(button);
        double paid = enough - purse.GetAmount();
        Assert.True(paid == 0 || GameMath.GetDoubleString(paid) == price, $"{button.Node.Parent} asks for {price} {purse.type} and takes {paid}.");
        numBought += paid > 0 ? 1 : 0;
        purse.Increment(wealth);
    }

    private static double Parse(string amount)
    {
        string suffix = amount.TrimStart([.. "0123456789."]);
        double unit = 1;
        while (!GameMath.GetDoubleString(unit).EndsWith(suffix, StringComparison.Ordinal))
            unit *= 1000;
        return unit * double.Parse(amount[..^suffix.Length]);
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
