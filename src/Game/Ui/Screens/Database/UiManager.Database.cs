namespace Ui;

// The hub's pages of everything that lasts from run to run: heroes, rings, trinkets.
public partial class UiManager
{
    private void InitDatabase()
    {
        PanelHubDatabase panel = panelHubDatabase;
        panel.AddHeroes(sim.allHeroes.Count);
        for (int i = 0; i < panel.buttonHeroes.Length; i++)
        {
            int index = i;
            panel.buttonHeroes[i].gameButton.onClick = () => OnClickedNewHeroDatabase(index);
        }
        RegisterObjects(panel.heroAvatarParent);
        OpensWith(panelHub.buttonHeroes, UiState.HUB_DATABASE_HEROES);
        OpensWith(panelHub.buttonRings, UiState.HUB_DATABASE_TOTEMS);
        BacksWith(panel.buttonBack, UiState.HUB);
        BacksWith(panelHubTotems.buttonBack, UiState.HUB);
        panel.buttonTabHeroes.onDown = () => GoTo(UiState.HUB_DATABASE_HEROES, SoundArchieve.inst.uiTabSwitch);
        panel.buttonTabTrinkets.onDown = () => GoTo(UiState.HUB_DATABASE_TRINKETS, SoundArchieve.inst.uiTabSwitch);
        InitDatabaseGear();
        InitDatabaseRings();
    }

    private void OpenDatabase(UiState screen)
    {
        if (screen == UiState.HUB_DATABASE_TOTEMS)
        {
            OpenHub(screen, SubContent.DATABASE_TOTEMS);
            return;
        }
        bool isHeroes = screen == UiState.HUB_DATABASE_HEROES;
        OpenHub(screen, SubContent.DATABASE, isHeroes ? SubContent.DATABASE_HEROES : SubContent.DATABASE_TRINKETS);
        panelHubDatabase.buttonTabHeroes.interactable = !isHeroes;
        panelHubDatabase.buttonTabTrinkets.interactable = isHeroes;
        if (!isHeroes)
            panelDatabaseTrinket.selected = -1;
    }

    /// <summary>What the pages of heroes and trinkets share.</summary>
    private void UpdateHubDatabase()
    {
        panelHubDatabase.menuShowCurrency.SetCurrency(sim.scraps);
        if (stateJustChanged)
            UpdateTrinketAccess();
    }
}
