namespace Ui;

// Every ring of the game and its runes.
public partial class UiManager
{
    private TotemDataBase GetSelectedDatabaseRing() => sim.allTotems[panelHubTotems.selectedTotem];

    private void InitDatabaseRings()
    {
        PanelHubTotems panel = panelHubTotems;
        for (int i = 0; i < panel.buttonTotems.Length; i++)
        {
            int index = i;
            panel.buttonTotems[i].gameButton.onClick = () => OnClickedButtonSelectTotemDatabase(index);
        }
        for (int i = 0; i < panel.panelRunes.panelRunes.Length; i++)
        {
            int index = i;
            panel.panelRunes.panelRunes[i].buttonUse.onClick = () => OnClickedPanelRuneUseDatabase(index);
            panel.panelRunes.panelRunes[i].buttonRemove.onClick = () => OnClickedPanelRuneRemoveDatabase(index);
        }
        panel.panelRunes.buttonShop.onClick = () => state = UiState.HUB_SHOP;
    }

    private void UpdateHubDatabaseTotems()
    {
        panelHubTotems.menuShowCurrency.SetCurrency(sim.scraps);
        if (stateJustChanged)
            ShowDatabaseRings();
        UpdateHeroesRunesScreen(GetSelectedDatabaseRing(), panelHubTotems.panelRunes);
    }

    private void ShowDatabaseRings()
    {
        Dictionary<TotemDataBase, GameMode> used = sim.GetBoughtTotems();
        for (int i = 0; i < panelHubTotems.buttonTotems.Length; i++)
        {
            ButtonSelectTotem button = panelHubTotems.buttonTotems[i];
            TotemDataBase? ring = i < sim.allTotems.Count ? sim.allTotems[i] : null;
            button.totem = ring;
            button.locked = ring == null || !sim.IsTotemUnlocked(ring.id);
            button.gameButton.interactable = !button.locked;
            ShowStageOfRing(button);
            button.spriteIcon = ring == null ? null : GetSpriteTotemSmall(ring.id);
            button.imageModeFlag.Active = ring != null && used.ContainsKey(ring);
            if (button.imageModeFlag.Active)
                button.imageModeFlag.Picture = GetSpriteModeFlag(used[ring!]);
        }
    }

    /// <summary>A locked ring tells which stage brings it.</summary>
    private void ShowStageOfRing(ButtonSelectTotem button)
    {
        Unlock? unlock = button.locked ? sim.GetWorld(GameMode.STANDARD).unlocks.Find(unlock => unlock.GetTotemId() == button.totem?.id) : null;
        button.textStage.Text = unlock?.GetReqInt().ToString() ?? "";
    }

    public void OnClickedButtonSelectTotemDatabase(int index)
    {
        if (index != panelHubTotems.selectedTotem)
            AddUiSound(SoundArchieve.inst.uiRingSelect);
        panelHubTotems.SetSelectedTotem(index);
        stateJustChanged = true;
    }

    public void OnClickedPanelRuneUseDatabase(int index)
    {
        PanelHeroesRunes panel = panelHubTotems.panelRunes;
        command = new UiCommandRuneUse { runeId = panel.panelRunes[index].runeId };
        panel.TweenToSlot(index, sim.GetWornRunes(GetSelectedDatabaseRing()).Count);
        TutorialManager.EquippedRune();
        AddUiSound(SoundArchieve.inst.uiToggleOn);
    }

    public void OnClickedPanelRuneRemoveDatabase(int index)
    {
        command = new UiCommandRuneRemove { runeId = panelHubTotems.panelRunes.panelRunes[index].runeId };
        TutorialManager.EquippedRune();
        AddUiSound(SoundArchieve.inst.uiToggleOff);
    }
}
