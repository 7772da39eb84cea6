namespace Ui;

// The timed offer at the top of the shop.
public partial class UiManager
{
    private Shown<int> shownOfferTime;

    private void UpdateShopOffer(ShopPack offer)
    {
        PanelShop panel = panelShop;
        double timeLeft = (offer.timeStart.AddSeconds(offer.GetTotalTime()) - TrustedTime.Get()).TotalSeconds;
        if (shownOfferTime.Changes((int)Math.Floor(timeLeft)))
            panel.textShopPackTime.Text = string.Format(LM.Get("SHOP_PACK_TIME"), GameMath.GetTimeLessDetailedString(timeLeft, true));
        if (stateJustChanged)
            ShowShopOffer(offer);
        panel.FitPlates();
    }

    private void ShowShopOffer(ShopPack offer)
    {
        PanelShop panel = panelShop;
        panel.textTitle1.Text = LM.Get("UI_AD_TITLE");
        panel.parentSpecialOffer.Active = true;
        panel.parentSpecialOffer.At = new Vector2(0f, SHOP_TOP);
        panel.SetShopPackSprites(offer);
        panel.textShopPackTitle.Text = offer.GetName();
        panel.textShopPackPrice.Active = offer.isIAP;
        panel.currencyShopPackPrice.Node.Active = !offer.isIAP;
        if (offer.isIAP)
            panel.textShopPackPrice.Text = GetStorePrice(offer.iapIndex);
        else
            panel.currencyShopPackPrice.SetCurrency(offer.currency, GameMath.GetDoubleString(offer.cost), true, GameMode.STANDARD);
        panel.SetPriceColor(offer.isIAP, Purchases.IsForSale(offer));
        panel.SetShopPackDesc(offer);
    }

    /// <summary>A price in money, or that the store is closed.</summary>
    private static string GetStorePrice(int iapIndex) =>
        Outside.Store.IsAvailable ? Outside.Store.GetPrice(Purchases.GetProductId(iapIndex)) : LM.Get("UI_SHOP_CLOSED");

    public void OnClickedShopPackSelect()
    {
        selectedShopPack = sim.shopPackOffer;
        GoTo(UiState.SHOP_LOOTPACK_SELECT, SoundArchieve.inst.uiLootpackTap);
        sim.shopPackOffer!.OnCheckout();
    }
}
