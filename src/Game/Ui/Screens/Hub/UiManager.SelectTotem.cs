namespace Ui;

// Choosing the ring for a new run.
public partial class UiManager
{
    private void UpdateHubModeSetupTotemScreen(List<TotemDataBase> allTotems, Dictionary<TotemDataBase, GameMode> boughtTotems)
    {
        if (!stateJustChanged)
            return;
        bool[] locked = [.. allTotems.Select(ring => !sim.IsTotemUnlocked(ring.id))];
        var flags = boughtTotems.ToDictionary(used => used.Key, used => GetSpriteModeFlag(used.Value));
        panelSelectTotem.SetTotems(allTotems, locked, spritesTotemSmall, spritesTotem, flags);
        Array.ForEach(panelSelectTotem.buttonTotems, ShowStageOfRing);
    }

    public void OnClickedOpenSelectTotem() => state = UiState.HUB_MODE_SETUP_TOTEM;

    public void OnClickedSelectTotem()
    {
        int selected = panelSelectTotem.selected;
        if (selected < 0)
            return;
        panelHubModeSetup.OnClickedSelectTotem(sim.allTotems[Math.Min(selected, sim.allTotems.Count - 1)]);
        GoTo(UiState.HUB_MODE_SETUP, SoundArchieve.inst.uiNewHeroBuy);
    }
}
