namespace Ui;

// The box with one trinket.
public partial class UiManager
{
    private Shown<int> shownTrinketPacks;

    private void InitTrinketPack()
    {
        TrinketPackPopup panel = shopTrinketPackSelect;
        panelShop.panelTrinket.gameButton.onClick = OnClickedTrinketPack;
        panel.openButton.onClick = panel.buyWithGemButton.gameButton.onClick = () => OnClickedShopTrinketPackSelect(false);
        panel.buyWithAeonButton.gameButton.onClick = () => OnClickedShopTrinketPackSelect(true);
        panel.closeBgButton.onClick = panel.closeCrossButton.onClick = () => GoTo(ShopPage, SoundArchieve.inst.uiPopupDisappear);
    }

    public void OnClickedTrinketPack()
    {
        TutorialManager.OnClickedTrinketPack();
        AddUiSound(SoundArchieve.inst.uiLootpackTap);
        if (sim.HasEmptyTrinketSlot())
        {
            selectedShopPack = sim.shopPackTrinket;
            state = UiState.SHOP_TRINKET_OPEN_POPUP;
            return;
        }
        panelGeneralPopup.SetDetails(
            PanelGeneralPopup.State.SHOP, LM.Get("SHOP_PACK_TRINKET"), LM.Get("SHOP_PACK_TRINKET_WARNING_0"), false,
            () => GoTo(ShopPage, SoundArchieve.inst.uiTabSwitch), LM.Get("UI_OKAY"));
        state = UiState.GENERAL_POPUP;
    }

    private void OpenTrinketPack() => OpenOverEitherShop(UiState.SHOP_TRINKET_OPEN_POPUP, SubContent.TRINKET_PACK);

    private void UpdateTrinketOpenPopup()
    {
        TrinketPackPopup panel = shopTrinketPackSelect;
        ShopPackTrinket pack = sim.shopPackTrinket;
        panel.buyWithGemButton.fakeDisabled = !sim.CanCurrencyAfford(pack.currency, pack.cost);
        panel.buyWithAeonButton.fakeDisabled = !sim.CanCurrencyAfford(pack.specialCurrency, pack.specialCost);
        // The heroes may find a box meanwhile.
        if (!shownTrinketPacks.Changes(sim.numTrinketPacks))
            return;
        bool isOwned = sim.numTrinketPacks > 0;
        panel.SetOwned(sim.numTrinketPacks);
        panel.SetPrices(!isOwned, !isOwned && sim.hasDailies);
        SetTextToCost(panel.buyWithGemButton.textUp, pack.cost);
        SetTextToCost(panel.buyWithAeonButton.textUp, pack.specialCost);
    }

    /// <param name="isSpecial">Paid with aeons, if there is anything to pay.</param>
    public void OnClickedShopTrinketPackSelect(bool isSpecial)
    {
        ShopPackTrinket pack = sim.shopPackTrinket;
        if (sim.CanOpenTrinketPack(pack, isSpecial))
        {
            pack.OnAccepted();
            BuyShopTrinketPack(isSpecial);
            return;
        }
        WarnOfMissing(isSpecial ? PanelCurrencyWarning.PopupType.AEONS : PanelCurrencyWarning.PopupType.GEMS);
    }

    public void BuyShopTrinketPack(bool isSpecial)
    {
        command = new UiCommandOpenTrinketPack { shopPacktrinket = sim.shopPackTrinket, isSpecial = isSpecial };
        ShowPackOpening(sim.shopPackTrinket);
    }
}
