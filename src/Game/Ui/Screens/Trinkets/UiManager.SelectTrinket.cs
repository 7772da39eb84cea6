namespace Ui;

// Choosing from all trinkets, and the questions about them.
public partial class UiManager
{
    private void InitSelectTrinket()
    {
        PanelTrinketsScreen panel = panelSelectTrinket;
        foreach (GameButton button in panel.buttonCloses!)
            button.onClick = () => GoTo(UiState.HEROES_TRINKETS, SoundArchieve.inst.uiTabSwitch);
        panel.buttonUpgrade.gameButton.onClick = () => OnClickedUpgradeTrinket(sim.allTrinkets[panel.selected]);
        panel.buttonDestroy!.gameButton.onClick = () => AskToDestroy(
            panel, PanelGeneralPopup.State.SELECT_TRINKET, UiState.SELECT_TRINKET,
            GetSideCurrencyPosition, showSideCurrency: true);
        panel.buttonEquip!.onClick = OnClickedEquipTrinket;
        InitButtonSelectTrinkets(panel);
    }

    /// <summary>Hangs up one hook for each trinket that there is room for.</summary>
    public void InitButtonSelectTrinkets(PanelTrinketsScreen panel)
    {
        panel.InitButtonSelectTrinkets(sim.numTrinketSlots);
        for (int i = 0; i < panel.buttonSelectTrinkets!.Length; i++)
        {
            int index = i;
            GameButton button = panel.buttonSelectTrinkets[i].gameButton;
            HandleInstantiate(button.Node);
            button.onClick = () =>
            {
                panel.selected = panel.selected == index && !button.isSecondClick ? -1 : index;
                AddUiSound(SoundArchieve.inst.uiRingSelect);
                stateJustChanged = true;
            };
        }
    }

    private void UpdateSelectTrinket()
    {
        if (stateJustChanged)
        {
            if (panelSelectTrinket.buttonSelectTrinkets!.Length != sim.numTrinketSlots)
                InitButtonSelectTrinkets(panelSelectTrinket);
            panelSelectTrinket.SetEmptyTextShelves(sim);
        }
        panelSelectTrinket.UpdateSelected(sim, HeroToDress, spritesHeroPortrait);
    }

    private void OnClickedEquipTrinket()
    {
        Trinket trinket = sim.allTrinkets[panelSelectTrinket.selected];
        if (sim.GetHeroWithTrinket(trinket) is not { } wearer)
        {
            PutOn(trinket);
            state = UiState.HEROES_TRINKETS;
            return;
        }
        panelTrinketPopup.SetTransfer(wearer, HeroToDress, trinket, spritesHeroPortrait);
        AskAboutTrinket(panelSelectTrinket, PanelGeneralPopup.State.SELECT_TRINKET, UiState.SELECT_TRINKET, "TRINKET_TRANSFER_TITLE", panelSelectTrinket.selected, () => PutOn(trinket));
    }

    /// <param name="getPurse">Where the scraps fly to.</param>
    private void AskToDestroy(PanelTrinketsScreen panel, PanelGeneralPopup.State asks, UiState screen, Func<Vector3> getPurse, bool showSideCurrency)
    {
        Trinket trinket = sim.allTrinkets[panel.selected];
        panelTrinketPopup.SetDestroy(trinket);
        panelGeneralPopup.hasLoss = true;
        AskAboutTrinket(panel, asks, screen, "TRINKET_DESTROY_TITLE", selectedAfter: -1, () =>
        {
            Vector3 start = panelTrinketPopup.menuShowCurrency.Node.Position;
            command = new UiCommandTrinketDestroy
            {
                trinket = trinket,
                dropPos = new DropPosition { startPos = start, endPos = start - 0.1f * Vector3.UnitY, invPos = getPurse(), showSideCurrency = showSideCurrency },
            };
            AddUiSound(SoundArchieve.inst.uiWorldUpgrade);
        });
    }

    private void AskAboutTrinket(PanelTrinketsScreen panel, PanelGeneralPopup.State asks, UiState screen, string title, int selectedAfter, Action onYes)
    {
        int selected = panel.selected;
        panelGeneralPopup.SetDetails(
            asks, LM.Get(title), "", true,
            () =>
            {
                onYes();
                GoBackTo(selectedAfter);
            },
            LM.Get("UI_YES"),
            () =>
            {
                AddUiSound(SoundArchieve.inst.uiTabSwitch);
                GoBackTo(selected);
            },
            LM.Get("UI_CANCEL"));
        state = UiState.GENERAL_POPUP;

        // Opening the page would choose anew.
        void GoBackTo(int shown)
        {
            state = screen;
            panel.selected = shown;
        }
    }
}
