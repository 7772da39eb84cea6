namespace Ui;

// The feast for a hero who evolves.
public partial class UiManager
{
    private void OpenEvolution(UiState screen, UiState before)
    {
        panelHeroEvolveSkin.stateBeforeOpening = before;
        OpenOverGear(screen, before, SubContent.EVOLVE);
    }

    /// <summary>Over a hero's gear, in the hub or in a run.</summary>
    private void OpenOverGear(UiState screen, UiState page, params ReadOnlySpan<SubContent> panels)
    {
        if (page == UiState.HUB_DATABASE_HEROES)
            OpenHub(screen, [SubContent.DATABASE, SubContent.DATABASE_HEROES, .. panels]);
        else
            OpenRun(screen, MenuContent.HERO_SUB_SCREENS, [SubContent.GEAR, .. panels]);
    }

    public void OnClickedGearEvolveButton() => Evolve(selectedHeroGearSkills!.GetData().GetDataBase(), panelGearScreen, UiState.HEROES_EVOLVE);

    public void OnClickedDatabaseEvolveButton() => Evolve(GetSelectedDatabaseHero(), panelHubDatabase.panelGear, UiState.HUB_DATABASE_EVOLVE);

    /// <summary>Or tells what is missing.</summary>
    private void Evolve(HeroDataBase hero, PanelGearScreen page, UiState feast)
    {
        if (page.buttonEvolve.openWarningPopup)
        {
            if (sim.CanHeroEvolve(hero))
                panelCurrencyWarning.SetCurrency(PanelCurrencyWarning.PopupType.SCRAPS);
            else
                panelCurrencyWarning.SetCurrency(PanelCurrencyWarning.PopupType.EVOLVE, LevelString(hero.evolveLevel), hero.evolveLevel);
            state = UiState.CURRENCY_WARNING;
            return;
        }
        command = new UiCommandEvolveHero { heroId = hero.id };
        state = feast;
        panelHeroEvolveSkin.skinsToBeShowed = sim.GetSkinDataToBeUnlocked(hero, hero.evolveLevel, hero.evolveLevel + 1);
        panelHeroEvolveSkin.DoEvolve(hero.id, hero.equippedSkin.index, hero.evolveLevel);
    }

    private void OnClickedPanelHeroEvolve()
    {
        PanelHeroEvolveSkin panel = panelHeroEvolveSkin;
        if (panel.isAnimating)
            return;
        if (panel.state == PanelHeroEvolveSkin.State.WAITING_EVOLVE)
        {
            panel.DoSkinTransform();
            AddUiSound(SoundArchieve.inst.heroEvolveFirstClick);
        }
        else if (panel.state == PanelHeroEvolveSkin.State.END)
        {
            state = panel.stateBeforeOpening;
        }
    }
}
