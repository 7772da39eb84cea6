using Engine.Host;

namespace Ui;

// The popup in which one of the merchant's items is bought.
public partial class UiManager
{
    // What an item gives grows with the run, but nobody reads faster than this.
    private const float DESCRIPTION_TIME = 0.5f;

    private double nextDescriptionTime;

    private void InitMerchantItemSelect()
    {
        panelMerchantItemSelect.buttonBuy.gameButton.onClick = OnClickedBuyMerchantItem;
        panelMerchantItemSelect.buttonClose.onClick = panelMerchantItemSelect.buttonCloseCross.onClick = () => GoTo(UiState.MODE, SoundArchieve.inst.uiPopupDisappear);
    }

    private void UpdateModeMerchantItemSelectScreen()
    {
        PanelMerchantItemSelect panel = panelMerchantItemSelect;
        Simulation.MerchantItem item = sim.GetMerchantItem(selectedMerchantItem);
        panel.currencyWidget.SetCurrency(sim.tokens);
        if (stateJustChanged || Clock.UnscaledTime >= nextDescriptionTime)
        {
            nextDescriptionTime = Clock.UnscaledTime + DESCRIPTION_TIME;
            panel.textDesciption0.Text = item.GetDescriptionString(sim);
            ShowSecondaryDescription(panel, item.GetSecondaryDescriptionString(sim));
        }
        if (stateJustChanged)
        {
            panel.icon.Picture = panelMode.merchantItems[selectedMerchantItem].imageItem.Picture;
            panel.textTitle.Text = item.GetTitleString();
            panel.textDesciption1.Text = item.GetNumLeftString();
            panel.buttonBuy.textUp.Text = item.GetPriceString();
        }
        panel.buttonBuy.openWarningPopup = panel.buttonBuy.textCantAffordColorChangeManual = !sim.CanAffordMerchantItem(selectedMerchantItem);
        // The tablecloth trick waits only for the next wave.
        panel.buttonBuy.fakeDisabled = item is not MerchantItemWaveClear && !item.IsOfUse(sim.activeWorld);
    }

    private static void ShowSecondaryDescription(PanelMerchantItemSelect panel, string? text)
    {
        if (text == null)
        {
            panel.SetSingleDescription();
            return;
        }
        panel.SetTwoDescription();
        panel.textDesciptionSecondary.Text = text;
    }

    public void OnClickedBuyMerchantItem()
    {
        if (panelMerchantItemSelect.buttonBuy.openWarningPopup)
        {
            WarnOfMissing(PanelCurrencyWarning.PopupType.TOKENS);
        }
        else if (sim.GetMerchantItem(selectedMerchantItem).IsOfUse(sim.activeWorld))
        {
            state = UiState.NONE;
            command = new UiCommandBuyMerchantItem { index = selectedMerchantItem };
        }
        else
        {
            AddUiSound(SoundArchieve.inst.uiDefaultFailClick);
        }
    }
}
