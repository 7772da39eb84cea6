namespace Ui;

// Every hero of the game: his gear and evolution, or how to find him.
public partial class UiManager
{
    private Shown<double> shownDatabaseScraps;

    private HeroDataBase GetSelectedDatabaseHero() => SortHeroesByUnlocked(sim.allHeroes, sim.unlockedHeroIds)[panelHubDatabase.selectedHero];

    private void InitDatabaseGear()
    {
        PanelGearScreen gear = panelHubDatabase.panelGear;
        gear.buttonEvolve.gameButton.onClick = OnClickedDatabaseEvolveButton;
        gear.buttonShop.onClick = () => state = UiState.HUB_SHOP;
        OpensWith(gear.buttonSkin, UiState.CHANGE_SKIN);
        for (int i = 0; i < gear.panelGears.Length; i++)
        {
            int index = i;
            gear.panelGears[i].buttonUpgrade.gameButton.onClick = () => OnClickedGearUpgradeButtonDatabase(index);
        }
    }

    private void UpdateHubDatabaseHeroes()
    {
        UpdateHubDatabase();
        // Scraps may still be on their way when the page opens.
        if (!shownDatabaseScraps.Changes(sim.scraps.GetAmount()))
            return;
        PanelHubDatabase panel = panelHubDatabase;
        List<HeroDataBase> heroes = SortHeroesByUnlocked(sim.allHeroes, sim.unlockedHeroIds);
        Dictionary<string, GameMode> fielded = sim.GetBoughtHeroIdsWithModes();
        for (int i = 0; i < panel.buttonHeroes.Length; i++)
            ShowDatabaseAvatar(panel.buttonHeroes[i], heroes[i], fielded);
        HeroDataBase selected = heroes[panel.selectedHero];
        bool isUnlocked = sim.unlockedHeroIds.Contains(selected.id);
        panel.heroItemsParent.Active = isUnlocked;
        panel.heroUnlockHintParent.Active = !isUnlocked;
        if (!isUnlocked)
        {
            panel.heroUnlockHintLabel.Text = heroUnlockHintKeys[selected.id].GetString();
            return;
        }
        UpdatePanelHero(selected, panel.panelHero);
        UpdateHeroesGearScreen(selected, panel.panelGear);
    }

    private void ShowDatabaseAvatar(ButtonNewHeroSelect button, HeroDataBase hero, Dictionary<string, GameMode> fielded)
    {
        GameMode? mode = fielded.TryGetValue(hero.id, out GameMode busyIn) ? busyIn : null;
        ShowAvatar(button, hero, mode, true);
    }

    public void OnClickedNewHeroDatabase(int index)
    {
        PanelHubDatabase panel = panelHubDatabase;
        sounds.Add(new SoundEventCancelBy(GetSelectedDatabaseHero().id));
        panel.SetSelectedHero(index);
        IntroduceHero(GetSelectedDatabaseHero());
        stateJustChanged = true;
    }

    public void OnClickedGearUpgradeButtonDatabase(int index) => UpgradeGear(panelHubDatabase.panelGear.panelGears[index].gear!);
}
