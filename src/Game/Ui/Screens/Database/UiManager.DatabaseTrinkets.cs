namespace Ui;

// Every trinket that the player owns.
public partial class UiManager
{
    private void InitDatabaseTrinket()
    {
        PanelTrinketsScreen panel = panelDatabaseTrinket;
        panel.buttonUpgrade.gameButton.onClick = () => OnClickedUpgradeTrinket(sim.allTrinkets[panel.selected]);
        panel.buttonDestroy!.gameButton.onClick = () => AskToDestroy(
            panel, PanelGeneralPopup.State.DATABASE_TRINKET, UiState.HUB_DATABASE_TRINKETS, panelHubDatabase.menuShowCurrency.GetCurrencyPosition, showSideCurrency: false);
        InitButtonSelectTrinkets(panel);
    }

    private void UpdateHubDatabaseTrinkets()
    {
        UpdateHubDatabase();
        if (stateJustChanged && panelDatabaseTrinket.buttonSelectTrinkets!.Length != sim.numTrinketSlots)
            InitButtonSelectTrinkets(panelDatabaseTrinket);
        panelDatabaseTrinket.UpdateSelected(sim, null, spritesHeroPortrait);
    }

    // Before the first trinket there is only a hint, and before that nothing.
    private void UpdateTrinketAccess()
    {
        bool isHintOnly = !sim.hasEverOwnedATrinket && sim.HasTrinketTabHint();
        panelHubDatabase.buttonTabTrinkets.Node.Active = sim.hasEverOwnedATrinket || isHintOnly;
        panelDatabaseTrinket.SetTabLocked(isHintOnly);
        if (isHintOnly)
        {
            panelHubDatabase.SetTrinketTabHintOnly();
            panelDatabaseTrinket.SetEmptyText(sim.GetTrinketHintString(), sim.HasEmptyTrinketSlot());
        }
        else
        {
            panelHubDatabase.SetTrinketTabNormal();
            panelDatabaseTrinket.SetEmptyTextShelves(sim);
        }
    }
}
