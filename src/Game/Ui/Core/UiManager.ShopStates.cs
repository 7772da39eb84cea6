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
                OpenScrolling(screen, 4, 4);
                SetShopParent(1);
                AskForTime();
                break;
            case UiState.HUB_SHOP:
                panelShop.isHubMode = true;
                OpenHub(screen, 4, 49);
                SetShopParent(2);
                panelShop.childrenContentSizeFitter.SetSize(0f, false);
                panelHubShop.scrollView.Content?.Height = panelShop.Node.Height;
                AskForTime();
                break;
            case UiState.SHOP_LOOTPACK_SELECT:
                OpenOverEitherShop(screen, 5);
                shopLootpackSelect.timer = 0f;
                break;
            case UiState.SHOP_LOOTPACK_SUMMARY:
                OpenOverEitherShop(screen, 6);
                shopLootpackSummary.timer = 0f;
                break;
            case UiState.SHOP_LOOTPACK_OPENING:
                OpenOverEitherShop(screen, 13, before == UiState.SHOP_LOOTPACK_SELECT ? 5 : -1);
                break;
            default:
                throw new NotImplementedException($"There is no screen for {screen}.");
        }
    }

    /// <summary>The popups that belong to the shop.</summary>
    public static bool IsShopState(UiState screen) => screen is UiState.SHOP_LOOTPACK_SELECT or UiState.SHOP_LOOTPACK_SUMMARY
        or UiState.SHOP_LOOTPACK_OPENING or UiState.SHOP_MINE or UiState.SHOP_TRINKET_OPEN_POPUP or UiState.SHOP_SKINPACK_OPENING
        or UiState.BUY_FLASH_OFFER_CHARM or UiState.SHOP_CHARM_PACK_SELECT or UiState.SHOP_CHARM_PACK_OPENING;

    private void OpenOverEitherShop(UiState screen, int sub, int extra = -1)
    {
        if (panelShop.isHubMode)
            OpenHub(screen, 4, sub, extra, 49);
        else
            OpenOverShop(screen, sub, extra);
    }

    private void OpenOverShop(UiState screen, int sub, int extra = -1)
    {
        zeroScrollViewContentY = false;
        isScrollViewLocked = false;
        OpenRun(screen, 4, 4, sub, extra);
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
