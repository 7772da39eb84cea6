namespace Ui;

// The shop's screens: each lies over the shop's tab in a run, or over its page in the hub.
public partial class UiManager
{
    private void OpenShopState(UiState screen, UiState before)
    {
        switch (screen)
        {
            case UiState.SHOP:
                panelShop.isHubMode = false;
                if (IsShopState(before) || before == UiState.CURRENCY_WARNING || (before == UiState.GENERAL_POPUP && panelGeneralPopup.state == PanelGeneralPopup.State.SHOP))
                    zeroScrollViewContentY = false;
                OpenScrolling(screen, MenuContent.SHOP);
                SetShopParent(1);
                AskForTime();
                break;
            case UiState.HUB_SHOP:
                panelShop.isHubMode = true;
                OpenOverHubShop(screen);
                SetShopParent(2);
                panelShop.childrenContentSizeFitter.SetSize(0f, false);
                panelHubShop.scrollView.Content?.Height = panelShop.Node.Height;
                AskForTime();
                break;
            case UiState.SHOP_LOOTPACK_SELECT:
                OpenOverEitherShop(screen, SubContent.LOOTPACK_SELECT);
                shopLootpackSelect.timer = 0f;
                break;
            case UiState.SHOP_LOOTPACK_SUMMARY:
                OpenOverEitherShop(screen, SubContent.LOOTPACK_SUMMARY);
                shopLootpackSummary.timer = 0f;
                break;
            case UiState.SHOP_LOOTPACK_OPENING:
                if (before == UiState.SHOP_LOOTPACK_SELECT)
                    OpenOverEitherShop(screen, SubContent.LOOTPACK_OPENING, SubContent.LOOTPACK_SELECT);
                else
                    OpenOverEitherShop(screen, SubContent.LOOTPACK_OPENING);
                break;
            case UiState.SHOP_MINE:
                OpenMine();
                break;
            case UiState.SHOP_TRINKET_OPEN_POPUP:
                OpenTrinketPack();
                break;
            case UiState.SHOP_SKINPACK_OPENING:
                OpenSkinPack();
                break;
            case UiState.BUY_FLASH_OFFER_CHARM:
                OpenFlashOffer();
                break;
            case UiState.SHOP_CHARM_PACK_SELECT:
                OpenOverEitherShop(screen, SubContent.CHARM_PACK);
                break;
            case UiState.SHOP_CHARM_PACK_OPENING:
                OpenOverEitherShop(screen, SubContent.CHARM_PACK_OPENING);
                break;
            default:
                throw new NotImplementedException($"There is no screen for {screen}.");
        }
    }

    /// <summary>The popups that belong to the shop.</summary>
    public static bool IsShopState(UiState screen) => screen is UiState.SHOP_LOOTPACK_SELECT or UiState.SHOP_LOOTPACK_SUMMARY
        or UiState.SHOP_LOOTPACK_OPENING or UiState.SHOP_MINE or UiState.SHOP_TRINKET_OPEN_POPUP or UiState.SHOP_SKINPACK_OPENING
        or UiState.BUY_FLASH_OFFER_CHARM or UiState.SHOP_CHARM_PACK_SELECT or UiState.SHOP_CHARM_PACK_OPENING;

    private void OpenOverEitherShop(UiState screen, params ReadOnlySpan<SubContent> panels)
    {
        if (panelShop.isHubMode)
            OpenOverHubShop(screen, panels);
        else
            OpenOverShop(screen, panels);
    }

    private void OpenOverHubShop(UiState screen, params ReadOnlySpan<SubContent> panels) =>
        OpenMenu(screen, true, -1, MenuContent.SHOP, [SubContent.HUB_SHOP, .. panels]);

    private void OpenOverShop(UiState screen, params ReadOnlySpan<SubContent> panels)
    {
        zeroScrollViewContentY = false;
        OpenScrolling(screen, MenuContent.SHOP, panels);
    }

    private static void AskForTime()
    {
        if (TrustedTime.IsReady())
            return;
        PlayfabManager.GetTime((isSuccess, time) =>
        {
            if (isSuccess)
                TrustedTime.time = time;
        });
    }
}
