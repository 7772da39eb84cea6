namespace Ui;

// Films that pay: what the dragon offers, and free gems from the shop.
public partial class UiManager
{
    private void InitAdPopup()
    {
        panelAdPopup.buttonWatch.onClick = OnClickedAdWatch;
        panelAdPopup.buttonCancel.onClick = OnClickedAdCancel;
        panelAdPopup.buttonCollect.onClick = OnClickedAdCollect;
    }

    public void OnClickedAdWatch()
    {
        if (panelAdPopup.timer < STRAY_TAPS)
            return;
        command = new UiCommandAdWatch();
        state = UiState.NONE;
    }

    public void OnClickedAdCancel()
    {
        if (panelAdPopup.timer < STRAY_TAPS)
            return;
        command = new UiCommandAdCancel();
        state = UiState.NONE;
    }

    public void OnClickedAdCollect()
    {
        if (RewardedAdManager.inst is { shouldGiveRewardCapped: true })
        {
            RewardedAdManager.inst.shouldGiveRewardCapped = false;
            command = new UiCommandFreeCreditsCollect
            {
                isHubShop = panelShop.isHubMode,
                dropPosition = GetShopDrop(panelShop.panelFreeCredits.Node.Position),
            };
        }
        else if (RewardedAdManager.inst is { shouldGiveReward: true })
        {
            RewardedAdManager.inst.shouldGiveReward = false;
            command = new UiCommandAdCollect();
        }
        state = panelShop.isHubMode ? UiState.HUB_SHOP : UiState.NONE;
    }

    public void OnClickedFreeCredits()
    {
        // A tap while the game stands still would wait and start another film.
        if (RewardedAdManager.inst?.IsWatchingAnyAd() == true)
            return;
        // A lesson may still hold back what the last film owes, and another one would take its place.
        if (RewardedAdManager.inst is not { shouldGiveRewardCapped: true })
            command = new UiCommandFreeCredits();
        if (!panelShop.isHubMode)
            state = UiState.NONE;
    }
}
