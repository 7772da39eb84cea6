namespace Ui;

// The mode tab: what comes next, the way out of the run, and the merchant.
public partial class UiManager
{
    private void InitMode()
    {
        for (int i = 0; i < panelMode.merchantItems.Length; i++)
        {
            int index = i;
            panelMode.merchantItems[i].gameButton.onClick = () => OnClickedMerchantItem(index);
        }
        panelMode.buttonAbandonChallenge.onClick = () => OnClickedAbandonChallenge();
        panelMode.buttonPrestige.onClick = () => GoTo(UiState.MODE_PRESTIGE, SoundArchieve.inst.uiPrestigeSelected);
        panelMode.buttonSeeAllUnlocks.onClick = () => GoTo(UiState.MODE_UNLOCKS, SoundArchieve.inst.uiTabSwitch);
    }

    private void UpdateModeScreen(World activeWorld)
    {
        switch (activeWorld.activeChallenge)
        {
            case ChallengeStandard:
                if (stateJustChanged)
                    ShowAdventure(activeWorld);
                // The heroes go on while the page is open.
                else if (panelMode.panelNextUnlock.Node.Active)
                    UpdatePanelUnlock(panelMode.panelNextUnlock, sim.GetNextUnlock()!, true);
                panelMode.buttonPrestige.interactable = sim.CanPrestigeNow();
                break;
            case ChallengeRift rift:
                ShowChallenge(activeWorld);
                if (stateJustChanged)
                    panelMode.textNextUnlock.Text = LM.Get("UI_RIFT_GATE_REWARD");
                if (rift.unlock.isCollected)
                    UpdatePanelUnlockAeonDust(panelMode.panelNextUnlock, rift, false);
                else
                    UpdatePanelUnlock(panelMode.panelNextUnlock, rift.unlock, false);
                break;
            case ChallengeTime challenge when stateJustChanged:
                ShowChallenge(activeWorld);
                panelMode.textNextUnlock.Text = LM.Get("UI_MODE_CURRENT_CLG");
                UpdatePanelUnlock(panelMode.panelNextUnlock, challenge.unlock, false);
                break;
            case ChallengeTime:
                break;
            default:
                throw new NotImplementedException();
        }
        UpdateMerchant();
    }

    private void ShowAdventure(World activeWorld)
    {
        PanelMode panel = panelMode;
        panel.toggleInfo.Node.Active = true;
        panel.textNextUnlock.Text = LM.Get("UI_MODE_NEXT_QUEST");
        panel.presrigeButtonParent.Active = true;
        panel.buttonAbandonChallenge.Node.Active = false;
        panel.imagePrestigeBg.Picture = panel.spriteAdventureEndModeBg;
        panel.imagePrestigeBgDecor.Color = PanelMode.spriteAdventureEndModeDecorColor;
        panel.prestigeLabel.Text = string.Format(LM.Get("UI_MODE_BEAT_STAGE"), activeWorld.GetPrestigeReqStageNo());
        Unlock next = sim.GetNextUnlock()!;
        panel.imageAllUnlocksCollected.Active = next.isCollected;
        panel.panelNextUnlock.Node.Active = panel.textNextUnlock.Active = !next.isCollected;
        if (!next.isCollected)
            UpdatePanelUnlock(panel.panelNextUnlock, next, true);
        panel.buttonSeeAllUnlocks.Node.Active = true;
    }

    private void ShowChallenge(World activeWorld)
    {
        PanelMode panel = panelMode;
        panel.DisableInfo();
        panel.toggleInfo.Node.Active = false;
        panel.imagePrestigeBg.Picture = panel.spriteChallengeEndModeBg;
        panel.imagePrestigeBgDecor.Color = PanelMode.spriteChallengeEndModeDecorColor;
        panel.imageAllUnlocksCollected.Active = false;
        panel.panelNextUnlock.Node.Active = panel.textNextUnlock.Active = true;
        panel.presrigeButtonParent.Active = false;
        panel.buttonAbandonChallenge.Node.Active = true;
        panel.buttonAbandonChallenge.interactable = !activeWorld.IsRaining();
        panel.buttonSeeAllUnlocks.Node.Active = false;
    }

    private void UpdateMerchant()
    {
        PanelMode panel = panelMode;
        if (stateJustChanged)
        {
            panel.panelMerchant.Active = sim.isMerchantUnlocked;
            panel.panelMerchantClosed.Active = !sim.isMerchantUnlocked;
        }
        // Whoever is still unpacking comes out only to answer.
        panel.ShowMerchant(sim.isMerchantUnlocked ? 1f : panel.mercanInfoParent.ScaleY);
        if (!sim.isMerchantUnlocked)
            return;
        List<Simulation.MerchantItem> items = sim.GetMerchantItems();
        for (int i = 0; i < panel.merchantItems.Length; i++)
        {
            bool exists = i < items.Count;
            bool isUnlocked = exists && items[i].IsUnlocked();
            panel.merchantItems[i].Node.Active = isUnlocked;
            panel.merchantItemLockeds[i].Active = exists && !isUnlocked;
            if (isUnlocked)
                UpdateMerchantTile(panel.merchantItems[i], items[i]);
        }
        if (stateJustChanged)
            MatchNames(panel.merchantItems);
    }

    // A name that has to shrink takes the others along.
    private static void MatchNames(MerchantItem[] tiles)
    {
        float size = MerchantItem.NAME_SIZE;
        foreach (MerchantItem tile in tiles)
        {
            tile.textTitle.FontSize = MerchantItem.NAME_SIZE;
            size = MathF.Min(size, tile.textTitle.FittedFontSize);
        }
        foreach (MerchantItem tile in tiles)
            tile.textTitle.FontSize = size;
    }

    private void UpdateMerchantTile(MerchantItem tile, Simulation.MerchantItem item)
    {
        int left = item.GetNumLeft();
        if (stateJustChanged)
        {
            tile.textTitle.Text = item.GetTitleString();
            tile.imageItem.Picture = GetSpriteMerchantItem(item.GetId());
            tile.textHowManyLeft!.Text = item.GetNumLeftString();
            tile.SetState(left > 0);
            tile.buttonRef.Picture = left > 0 ? uiData.spriteShopGreenButton : uiData.spriteShopBrownButton;
            tile.textPrice.Text = item.GetPriceString();
        }
        tile.buttonUpgradeAnim.textCantAffordColorChangeManual = !item.CanAfford(sim.tokens);
        tile.gameButton.interactable = left > 0;
    }

    private void OnClickedAbandonChallenge()
    {
        bool isRift = sim.currentGameMode == GameMode.RIFT;
        panelGeneralPopup.hasLoss = true;
        panelGeneralPopup.SetDetails(
            PanelGeneralPopup.State.MODE,
            LM.Get(isRift ? "UI_MODE_ABANDON_RIFT" : "UI_MODE_ABANDON"),
            LM.Get(isRift ? "UI_ABANDON_CHECK_RIFT" : "UI_ABANDON_CHECK"),
            true,
            () =>
            {
                command = new UiCommandAbandonChallenge();
                state = UiState.NONE;
            },
            LM.Get("UI_YES"),
            () => GoTo(UiState.MODE, SoundArchieve.inst.uiTabSwitch),
            LM.Get("UI_NO"));
        GoTo(UiState.GENERAL_POPUP, SoundArchieve.inst.uiTabSwitch);
    }

    public void OnClickedMerchantItem(int index)
    {
        selectedMerchantItem = index;
        GoTo(UiState.MODE_MERCHANT_ITEM_SELECT, SoundArchieve.inst.uiPopupAppear);
    }
}
