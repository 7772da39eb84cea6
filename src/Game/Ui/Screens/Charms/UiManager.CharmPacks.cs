namespace Ui;

// Charm packs: what they hold, buying or opening one, and the opening.
public partial class UiManager
{
    public void OnClickedShopCharmpack(int index) => GoTo(UiState.SHOP_CHARM_PACK_SELECT, SoundArchieve.inst.uiLootpackTap);

    private void InitPanelCharmPackSelect()
    {
        panelCharmPackSelect.buttonClose.onClick = panelCharmPackSelect.buttonCloseCross.onClick = CloseShopPopup;
        panelCharmPackSelect.buttonBuy.gameButton.onClick = panelCharmPackSelect.buttonOpen.onClick = Button_OnCharmPackBuyClicked;
    }

    private void InitPanelCharmPackOpening() => panelCharmPackOpening.skipButton.onClick = () =>
    {
        if (panelCharmPackOpening.state == PanelCharmPackOpening.State.DONE)
            GoTo(ShopPage, SoundArchieve.inst.uiMenuBack);
        else
            panelCharmPackOpening.DoStep();
    };

    private void UpdateCharmPackSelect()
    {
        PanelCharmPackSelect popup = panelCharmPackSelect;
        bool hasPack = sim.numCharmPacks > 0;
        popup.buttonOpen.Node.Active = hasPack;
        popup.buttonBuy.Node.Active = !hasPack;
        popup.buttonBuy.fakeDisabled = popup.buttonBuy.textUpCantAffordColorChangeForced = !sim.CanAffordCharmPack();
        if (!stateJustChanged)
            return;
        popup.buttonBuy.textUp.Text = GameMath.GetDoubleString(sim.shopPackCharm.cost);
        popup.buttonBuy.iconUpType = ButtonUpgradeAnim.GetIconTypeFromCurrency(sim.shopPackCharm.currency);
    }

    private void UpdateCharmPackOpening()
    {
        PanelCharmPackOpening opening = panelCharmPackOpening;
        if (opening.isCardBackActive)
            return;
        CharmEffectData charm = opening.charmDupplicateToOpen.charmData;
        CharmCard card = opening.charmOptionCard.charmCard;
        // Until all copies have been counted, the bar stays behind the model.
        bool isCounting = opening.state != PanelCharmPackOpening.State.DONE && !charm.IsMaxed();
        UpdateCharmOptionCard(charm, opening.charmOptionCard, skipProgresBar: isCounting);
        if (isCounting)
            card.ShowCopies(opening.oldDupplicateCount, opening.neededCount);
    }

    private void CloseShopPopup()
    {
        GoTo(ShopPage, SoundArchieve.inst.uiMenuBack);
        AddUiSound(SoundArchieve.inst.uiPopupDisappear);
    }

    public void Button_OnCharmPackBuyClicked()
    {
        if (!sim.CanAffordCharmPack())
        {
            WarnOfMissing(PanelCurrencyWarning.PopupType.AEONS);
            return;
        }
        PanelCharmPackOpening opening = panelCharmPackOpening;
        CharmDuplicate pack = sim.GetRandomCharmPackPreview();
        CharmEffectData charm = pack.charmData;
        opening.charmDupplicateToOpen = pack;
        opening.oldDupplicateCount = charm.unspendDuplicates;
        opening.neededCount = CharmEffectData.GetNeededDuplicateToLevelUpFromLevel(Math.Max(0, charm.level));
        opening.SetHidden();
        opening.DoPackOpen(charm.baseData.charmType);
        command = new UICommandCharmPackOpen();
        state = UiState.SHOP_CHARM_PACK_OPENING;
    }
}
