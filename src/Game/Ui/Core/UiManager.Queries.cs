namespace Ui;

// What the frame loop and the screens ask about the shown state.
public partial class UiManager
{
    /// <summary>The popup that warns of missing currency lies over a page of the hub.</summary>
    public bool currencyWarningInHub;

    public bool IsAnyUiShown() => state != UiState.NONE;

    /// <summary>Nobody looks at the battle, so its figures need not be drawn.</summary>
    public bool IsUiCoveringGame() => (isMenuHubStateForSound || isMenuUpForSound) && !uiTabMenuAnim.isAnimating;

    /// <summary>No pixel of the place can be seen either. The call for an update is a popup without a page behind it.</summary>
    public bool IsUiHidingPlace() => IsUiCoveringGame() && state != UiState.UPDATE_REQUIRED;

    public bool IsInHubMenus() => IsInHubMenus(state);

    public bool IsInHubMenus(UiState screen) => screen switch
    {
        UiState.HUB or UiState.HUB_OPTIONS or UiState.HUB_MODE_SETUP_TOTEM or UiState.HUB_MODE_SETUP or UiState.HUB_MODE_SETUP_HERO
            or UiState.HUB_DATABASE_HEROES or UiState.HUB_DATABASE_TOTEMS or UiState.HUB_DATABASE_TRINKETS or UiState.HUB_DATABASE_EVOLVE
            or UiState.HUB_CREDITS or UiState.UPDATE_REQUIRED or UiState.HUB_ACHIEVEMENTS or UiState.SUPPORT_POPUP or UiState.RIFT_SELECT_POPUP
            or UiState.HUB_CHARMS or UiState.CHARM_INFO_POPUP or UiState.HUB_ARTIFACTS or UiState.HUB_SHOP => true,
        UiState.RIFT_EFFECTS_INFO => panelRiftEffectInfo.stateToReturn == UiState.HUB_MODE_SETUP,
        UiState.CHANGE_SKIN or UiState.SKIN_BUYING_WARNING => panelHeroSkinChanger.oldState == UiState.HUB_DATABASE_HEROES,
        UiState.ARTIFACTS_INFO => panelArtifactsInfo.stateToReturn == UiState.HUB_ARTIFACTS,
        UiState.ARTIFACTS_CRAFT => panelArtifactsCraft.uistateToReturn == UiState.HUB_ARTIFACTS,
        UiState.ARTIFACTS_REROLL => panelArtifactsRerollWindow.uistateToReturn == UiState.HUB_ARTIFACTS,
        UiState.CURRENCY_WARNING => currencyWarningInHub || panelShop.isHubMode,
        UiState.GENERAL_POPUP => panelGeneralPopup.state is PanelGeneralPopup.State.OPTIONS or PanelGeneralPopup.State.HARD_RESET
            or PanelGeneralPopup.State.DATABASE_TRINKET or PanelGeneralPopup.State.HUB_DAILY_SKIP
            or PanelGeneralPopup.State.HUB || (panelGeneralPopup.state == PanelGeneralPopup.State.SHOP && panelShop.isHubMode),
        UiState.SHOP_LOOTPACK_SELECT or UiState.SHOP_LOOTPACK_SUMMARY or UiState.SHOP_LOOTPACK_OPENING or UiState.SELECT_TRINKET
            or UiState.SHOP_MINE or UiState.SHOP_TRINKET_OPEN_POPUP or UiState.BUY_FLASH_OFFER_CHARM or UiState.SHOP_CHARM_PACK_SELECT
            or UiState.SHOP_CHARM_PACK_OPENING or UiState.SHOP_SKINPACK_OPENING or UiState.AD_POPUP => panelShop.isHubMode,
        _ => false,
    };

    public bool IsInUnclosableMenus() => IsInUnclosableMenus(state);

    /// <summary>Neither the back key nor a popup may interrupt these.</summary>
    public static bool IsInUnclosableMenus(UiState screen) => screen is UiState.ARTIFACTS_CRAFT or UiState.ARTIFACTS_REROLL
        or UiState.SHOP_LOOTPACK_OPENING or UiState.HEROES_EVOLVE or UiState.AD_POPUP or UiState.HUB_DATABASE_EVOLVE
        or UiState.UPDATE_REQUIRED or UiState.GENERAL_POPUP or UiState.SHOP_SKINPACK_OPENING or UiState.CHARM_SELECTING
        or UiState.SHOP_CHARM_PACK_OPENING;

    public bool IsInModeSetupMenus() => IsInModeSetupMenus(state);

    public bool IsInModeSetupMenus(UiState screen) => screen == UiState.MODE_UNLOCK_REWARD || IsInHubMenus(screen);
}
