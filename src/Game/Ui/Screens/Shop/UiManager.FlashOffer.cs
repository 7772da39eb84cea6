namespace Ui;

// Copies of single charms, for some hours.
public partial class UiManager
{
    private Shown<(FlashOffer, bool)> shownFlashOffer;

    public void OnClickedShopFlashOffer(int index)
    {
        // Only charms are offered.
        if (sim.flashOfferBundle!.offers[index].type != FlashOffer.Type.CHARM)
            return;
        panelBuyCharmFlashOffer.selectedOfferIndex = index;
        GoTo(UiState.BUY_FLASH_OFFER_CHARM, SoundArchieve.inst.uiLootpackTap);
    }

    private void InitPanelBuyFlashCharmPopup()
    {
        panelBuyCharmFlashOffer.buttonBuy.gameButton.onClick = Button_OnFlashOfferCharmBuyClicked;
        panelBuyCharmFlashOffer.buttonClose.onClick = panelBuyCharmFlashOffer.buttonCloseX.onClick = CloseShopPopup;
    }

    private void OpenFlashOffer()
    {
        panelBuyCharmFlashOffer.DoComeIn();
        OpenOverEitherShop(UiState.BUY_FLASH_OFFER_CHARM, SubContent.FLASH_OFFER_CHARM);
    }

    private void UpdateFlashOfferCharmPopup()
    {
        PanelBuyCharmFlashOffer popup = panelBuyCharmFlashOffer;
        FlashOffer offer = sim.flashOfferBundle!.offers[popup.selectedOfferIndex];
        popup.menuShowCurrency.SetCurrency(sim.credits);
        if (popup.state != PanelBuyCharmFlashOffer.State.BUYING)
            UpdateCharmOptionCard(sim.allCharmEffects[offer.charmId], popup.charmOptionCard, false);
        // New offers may take the place of the old ones under the player's finger.
        if (shownFlashOffer.Changes((offer, offer.isBought)))
            ShowFlashOffer(offer);
        if (popup.isAnimatingBuyButton)
            return;
        popup.SetBought(offer.isBought);
        bool canAfford = sim.CanAffordFlashOffer(offer);
        popup.buttonBuy.textUpNoCantAffordColorChangeForced = canAfford;
        // At its top level a charm has no use for copies.
        popup.buttonBuy.gameButton.interactable = canAfford && !sim.allCharmEffects[offer.charmId].IsMaxed();
    }

    private void ShowFlashOffer(FlashOffer offer)
    {
        PanelBuyCharmFlashOffer popup = panelBuyCharmFlashOffer;
        CharmEffectData charm = sim.allCharmEffects[offer.charmId];
        popup.nameText.Text = charm.GetName();
        popup.cardFront.Picture = GetCharmCardFlashOffer(charm.baseData.charmType);
        popup.cardFront.SetNativeSize();
        popup.cardIcon.Picture = spritesCharmEffectIcon[offer.charmId];
        popup.dupplicateCount.Text = "x" + (offer.isBought ? offer.boughtAmount : sim.GetFlashOfferCharmCount(offer.type));
        popup.buttonBuy.iconUpType = ButtonUpgradeAnim.GetIconTypeFromCurrency(sim.GetFlashOfferCurrencyType(offer.type));
        popup.buttonBuy.textUp.Text = GameMath.GetDoubleString(sim.GetFlashOfferCost(offer.type));
        popup.buttonBuy.textDown.Text = LM.Get(charm.IsMaxed() ? "UI_HEROES_MAXED_OUT" : "UI_BUY");
    }

    public void Button_OnFlashOfferCharmBuyClicked()
    {
        PanelBuyCharmFlashOffer popup = panelBuyCharmFlashOffer;
        FlashOffer offer = sim.flashOfferBundle!.offers[popup.selectedOfferIndex];
        if (popup.timeInPanel < PanelBuyCharmFlashOffer.MinTimeToAllowToBuy || popup.isAnimatingBuyButton || offer.isBought)
            return;
        CharmEffectData charm = sim.allCharmEffects[offer.charmId];
        popup.oldDupplicateCount = charm.unspendDuplicates;
        popup.targetDupplicate = charm.unspendDuplicates + sim.GetFlashOfferCharmCount(offer.type);
        popup.neededCount = charm.IsMaxed() ? 0 : CharmEffectData.GetNeededDuplicateToLevelUpFromLevel(Math.Max(0, charm.level));
        foreach (CharmCard copy in popup.counterCharmCards)
            UpdateSoloCharmCard(copy, charm, skipProgressBar: true);
        popup.DoBuyCount();
        popup.DoButtonDisappear();
        command = new UICommandBuyFlashOffer { offerIndex = popup.selectedOfferIndex };
    }
}
