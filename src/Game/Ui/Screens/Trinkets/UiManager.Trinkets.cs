namespace Ui;

// A hero's trinket.
public partial class UiManager
{
    private void InitTrinkets()
    {
        PanelTrinketsScreen panel = panelTrinketsScreen;
        panel.buttonTab!.onDown = () => GoTo(UiState.HEROES_TRINKETS, SoundArchieve.inst.uiTabSwitch);
        panel.buttonEquip!.onClick = () => GoTo(UiState.SELECT_TRINKET, SoundArchieve.inst.uiTabSwitch);
        panel.buttonUnequip!.onClick = () => PutOn(HeroToDress.trinket!);
        panel.buttonUpgrade.gameButton.onClick = () => OnClickedUpgradeTrinket(HeroToDress.trinket!);
    }

    private HeroDataBase HeroToDress => selectedHeroGearSkills!.GetData().GetDataBase();

    private void OpenTrinkets(UiState screen)
    {
        if (screen == UiState.HEROES_TRINKETS)
        {
            SetHeroSubTab(panelTrinketsScreen.buttonTab);
            OpenRun(screen, MenuContent.HERO_SUB_SCREENS, SubContent.TRINKETS);
            return;
        }
        Trinket? worn = selectedHeroGearSkills == null ? null : HeroToDress.trinket;
        panelSelectTrinket.selected = worn == null ? -1 : sim.allTrinkets.IndexOf(worn);
        OpenRun(screen, MenuContent.HERO_SUB_SCREENS, SubContent.TRINKETS, SubContent.SELECT_TRINKET);
    }

    private void UpdateHeroesTrinkets()
    {
        if (selectedHeroGearSkills == null)
            return;
        PanelTrinketsScreen panel = panelTrinketsScreen;
        HeroDataBase hero = HeroToDress;
        UpdateHeroPanelOnSkillsAndGearScreen(selectedHeroGearSkills, panelHeroGearSkills);
        bool isHintOnly = !sim.HasAnyTrinket() && sim.HasTrinketTabHint();
        if (stateJustChanged)
        {
            if (isHintOnly)
                ShowMenuHeader(LM.Get("UI_BACK"));
            SetHeroTabBarPositions();
            panel.SetWorn(hero.trinket != null);
            if (isHintOnly)
                panel.SetEmptyTextHint(sim.GetTrinketHintString(), sim.HasEmptyTrinketSlot());
            else
                panel.SetEmptyTextNormal();
        }
        panel.SetEquipTimer(hero);
        if (isHintOnly)
            panel.buttonEquip!.Node.Active = false;
        if (hero.trinket != null)
            panel.SetDetails(sim, hero.trinket);
    }

    /// <summary>Raises the effect whose turn it is.</summary>
    public void OnClickedUpgradeTrinket(Trinket trinket)
    {
        command = new UiCommandTrinketUpgrade { trinket = trinket, effectIndex = trinket.GetTrinketEffectIndexToUpgrade() };
        AddUiSound(SoundArchieve.inst.uiWorldUpgrade);
    }

    /// <summary>Makes a trinket to a developer's taste.</summary>
    public void Debug_CreateNewTrinket(TrinketUpgradeReq req, TrinketEffect? common, TrinketEffect? secondary, TrinketEffect? special) =>
        command = new UiCommandCreateTrinket { req = req, common = common, secondary = secondary, special = special };

    // Whoever wears it already takes it off.
    private void PutOn(Trinket trinket)
    {
        command = new UiCommandTrinketEquipUnequip { trinket = trinket, hero = HeroToDress };
        AddUiSound(SoundArchieve.inst.uiWorldUpgrade);
    }
}
