namespace Ui;

// How an artifact is crafted.
public partial class UiManager
{
    public void OnClickedArtifactCraft()
    {
        bool isMythical = panelArtifactScroller.isLookingAtMythical;
        if (panelArtifactScroller.craftButton.openWarningPopup)
        {
            bool hasRoom = isMythical ? sim.HaveRoomToCraftMythicalArtifact() : sim.HaveRoomToCraftRegularArtifact();
            bool isComplete = isMythical ? sim.GetMythicalArtifactCraftCost() < 0 : sim.numArtifactSlots == Simulator.MAX_NUM_ARTIFACT_SLOTS;
            panelCurrencyWarning.SetCurrency(
                hasRoom ? PanelCurrencyWarning.PopupType.MYTHSTONES
                : isComplete ? PanelCurrencyWarning.PopupType.ARTIFACTS_FULL
                : isMythical ? PanelCurrencyWarning.PopupType.NO_MYTHICAL_SLOTS
                : PanelCurrencyWarning.PopupType.NO_ARTIFACT_SLOTS);
            state = UiState.CURRENCY_WARNING;
            return;
        }
        command = new UiCommandArtifactCraft { isMythical = isMythical, artifactScroller = panelArtifactScroller };
        state = UiState.ARTIFACTS_CRAFT;
        AddUiSound(SoundArchieve.inst.uiArtifactCraft);
    }

    private void UpdateArtifactsCraftScreen()
    {
        PanelArtifactsCraft panel = panelArtifactsCraft;
        Artifact newest = sim.artifacts[^1];
        if (panel.updateDetails)
        {
            panel.updateDetails = false;
            panel.craftedArtifactLevel = newest.GetLevel();
            ArtifactStone stone = panel.craftedArtifactWidget.artifactStone;
            stone.imageIcon.Picture = GetEffectTypeSprite(newest.GetCategoryType(), newest.effects[0].GetType());
            stone.imageIcon.SetNativeSize();
            stone.PlaySpineAnim(panel.craftedArtifactLevel);
            panel.craftedArtifactWidget.SetDetails(newest);
        }
        if (panel.state == PanelArtifactsCraft.State.FadeOut)
            panel.stoneBoxArtifact!.PlaySpineAnim(newest.GetLevel());
        if (panel.state != PanelArtifactsCraft.State.End)
            return;
        zeroScrollViewContentY = false;
        // Counting begins first, or the list would show the new total for a moment.
        panelArtifactScroller.StartQpAnimation(sim.GetArtifactTotalQuality());
        state = panel.uistateToReturn;
    }
}
