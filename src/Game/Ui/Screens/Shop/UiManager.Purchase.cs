namespace Ui;

// Buying for money.
public partial class UiManager
{
    /// <summary>Starts the purchase of a product. The player must be known first, or what was bought could not be kept.</summary>
    public void OnClickedIAP(int index)
    {
        isPurchasing = true;
        AddUiSound(SoundArchieve.inst.uiPurchaseGemPack);
        PlayfabManager.PrepareForIap(isReady =>
        {
            if (isReady)
            {
                command = new UiCommandIAP
                {
                    index = index,
                    isHubShop = panelShop.isHubMode,
                    dropPosition = GetShopDrop(panelShop.parentGemPacks.Position),
                    onAnswer = isBought => OnPurchaseAnswered(index, isBought),
                };
                return;
            }
            isPurchasing = false;
            TellNothingWasBought(string.Format(LM.Get("PLAYFAB_CUSTOM_LOGIN_WARNING"), GetStoreNameString()));
        });
    }

    private void OnPurchaseAnswered(int index, bool isBought)
    {
        if (!isBought)
        {
            if (!Outside.Store.IsAvailable)
                TellNothingWasBought(LM.Get("UI_STORE_UNAVAILABLE"));
            return;
        }
        if (selectedShopPack is { isIAP: true } pack && pack.iapIndex == index)
            ShowPackOpening(pack);
        else if (!panelShop.isHubMode)
            state = UiState.NONE;
    }

    private void TellNothingWasBought(string reason)
    {
        panelGeneralPopup.SetDetails(PanelGeneralPopup.State.SHOP, LM.Get("UI_PLAYFAB_WARNING_HEADER"), reason, false, OnClickedPlayfabWarningOkay, LM.Get("UI_OKAY"));
        state = UiState.GENERAL_POPUP;
    }

    /// <summary>Gems burst out of a place in the hub's shop and fly to the counter at the top.</summary>
    private DropPosition GetShopDrop(Vector3 start) => new()
    {
        startPos = start,
        endPos = start - 0.1f * Vector3.UnitY,
        invPos = GetSideCurrencyPosition(),
        showSideCurrency = true,
    };

    // It rests beyond the edge; this is where its sign stands when it has slid in.
    private Vector3 GetSideCurrencyPosition() => panelCurrencyOnTop[0].panelCurrency.GetCurrencyPosition() - 0.425f * Vector3.UnitX;
}
