namespace Ui;

// A charm of the collection, and its next level.
public partial class UiManager
{
    private void InitCharmInfo()
    {
        BacksWith(charmInfoPopup.buttonBack, UiState.HUB_CHARMS);
        BacksWith(charmInfoPopup.buttonBackX, UiState.HUB_CHARMS);
        charmInfoPopup.upgradeButton.gameButton.onClick = () =>
        {
            Button_OnClickCharmUpgrade();
            AddUiSound(SoundArchieve.inst.uiWorldUpgrade);
        };
    }

    private void OpenCharmInfo()
    {
        charmInfoPopup.sequence?.Complete();
        charmInfoPopup.needToUpdate = true;
        OpenHub(UiState.CHARM_INFO_POPUP, SubContent.HUB_CHARMS, SubContent.CHARM_INFO);
    }

    private void UpdateCharmInfoPopup()
    {
        CharmInfoPopup popup = charmInfoPopup;
        if (!popup.needToUpdate)
            return;
        popup.needToUpdate = false;
        CharmEffectData charm = sim.allCharmEffects[popup.selectedCharmId];
        bool isMaxed = charm.IsMaxed();
        popup.header.Text = charm.GetName();
        popup.charmDesc.Text = charm.GetDesc(!isMaxed);
        popup.charmTriggerDesc.Text = GetCharmCondition(charm, !isMaxed);
        popup.bolt.Color = CharmCardInfo.GetColors(charm.baseData.charmType).Bolt;
        UpdateCharmBonuses();
        popup.menuShowCurrency.SetCurrency(CurrencyType.SCRAPS, sim.scraps.GetString(), true, GameMode.STANDARD);
        popup.maxedTextParent.Active = isMaxed;
        popup.upgradeButton.Node.Active = !isMaxed;
        if (isMaxed)
            ShowReason("CHARM_FULL_UPGRADED_DESC");
        else
            ShowUpgrade(charm);
        if (!popup.dontUpdateLevel)
            UpdateSoloCharmCard(popup.charmCard, charm, false);
    }

    private void ShowUpgrade(CharmEffectData charm)
    {
        CharmInfoPopup popup = charmInfoPopup;
        bool canPay = sim.CanAffordCharmUpgrade(charm);
        bool canUpgrade = charm.CanLevelUp() && canPay;
        popup.upgradeButton.textUpNoCantAffordColorChangeForced = canPay;
        popup.upgradeButton.gameButton.interactable = canUpgrade;
        popup.upgradeButton.textUp.Text = GameMath.GetDoubleString(sim.GetCharmUpgradeCost(charm));
        if (!canUpgrade)
        {
            ShowReason(charm.CanLevelUp() ? "CHARM_UPGRADE_COLLECT_MORE_SCRAP" : "CHARM_UPGRADE_COLLECT_MORE_DUPE");
            return;
        }
        popup.cannotUpgradeDesc.Active = false;
        popup.universalTotalBonusWidget.Node.Active = true;
        popup.universalTotalBonusWidget.icon.Picture = GetUTBSprite(charm.baseData.charmType);
        popup.universalTotalBonusWidget.textBonus.Text = Wuxe.cdu("+" + GameMath.GetPercentString(CharmEffectData.GLOBAL_BONUS_PER_LEVEL - 1.0, false));
    }

    private void ShowReason(string key)
    {
        charmInfoPopup.universalTotalBonusWidget.Node.Active = false;
        charmInfoPopup.cannotUpgradeDesc.Active = true;
        charmInfoPopup.cannotUpgradeDesc.Text = LM.Get(key);
    }

    public void Button_OnClickCharmUpgrade()
    {
        charmInfoPopup.needToUpdate = true;
        charmInfoPopup.DoUpgradeAnim();
        command = new UICommandUpgradeCharm { charmId = charmInfoPopup.selectedCharmId };
    }
}
