namespace Ui;

// A hero's gear and evolution. The page itself serves fielded heroes and the hub's collection.
public partial class UiManager
{
    private const int TOP_EVOLVE_LEVEL = 6;

    private Shown<double> shownGearScraps;

    private void InitGear()
    {
        PanelGearScreen panel = panelGearScreen;
        panel.buttonEvolve.gameButton.onClick = OnClickedGearEvolveButton;
        for (int i = 0; i < panel.panelGears.Length; i++)
        {
            int ic = i;
            panel.panelGears[i].buttonUpgrade.gameButton.onClick = () => OnClickedGearUpgradeButton(ic);
        }
        panel.buttonTab?.onDown = () => GoTo(UiState.HEROES_GEAR, SoundArchieve.inst.uiTabSwitch);
        panel.buttonShop.onClick = () => GoTo(UiState.SHOP, SoundArchieve.inst.uiTabSwitch);
        OpensWith(panel.buttonSkin, UiState.CHANGE_SKIN);
    }

    private void UpdateHeroesGearScreen(Hero? hero, PanelGearScreen panel)
    {
        if (hero == null)
            return;
        UpdateHeroPanelOnSkillsAndGearScreen(hero, panelHeroGearSkills);
        if (stateJustChanged)
            SetHeroTabBarPositions();
        UpdateHeroesGearScreen(hero.GetData().GetDataBase(), panel);
    }

    public void UpdateHeroesGearScreen(HeroDataBase heroBase, PanelGearScreen pgs)
    {
        pgs.buttonSkin.Node.Active = sim.IsThereAnySkinBought();
        pgs.skinsNotificationBadge.numNotifications = GetNumNewSkins(heroBase);
        pgs.buttonShop.Node.Active = TutorialManager.IsShopTabUnlocked();
        // Scraps may still be on their way when the page opens.
        if (!shownGearScraps.Changes(sim.scraps.GetAmount()))
            return;
        UpdateEvolution(heroBase, pgs);
        List<Gear> owned = sim.GetHeroBoughtGears(heroBase);
        List<GearData> all = sim.GetHeroGears(heroBase);
        for (int i = 0; i < owned.Count; i++)
        {
            int place = all.IndexOf(owned[i].data);
            (all[i], all[place]) = (all[place], all[i]);
            pgs.panelGears[i].SetDetails(
                owned[i], sim.CanUpgradeGear(owned[i]), GameMath.GetDoubleString(sim.GetGearPrice(owned[i])), GetSpriteGearIcon(owned[i].GetId()), sim.universalTotalBonus);
        }
        for (int i = owned.Count; i < all.Count; i++)
        {
            PanelGear slot = pgs.panelGears[i];
            slot.SetUnLooted();
            slot.notLootedDescription.Text = LM.Get("UI_GEAR_NO_ITEM_DESC");
            slot.imageIcon.Picture = GetSpriteGearIcon(all[i].GetId());
            slot.imageIconBg.Picture = slot.spritesIconBg[0];
        }
    }

    private void UpdateEvolution(HeroDataBase heroBase, PanelGearScreen pgs)
    {
        int level = heroBase.evolveLevel;
        bool isTop = level == TOP_EVOLVE_LEVEL;
        bool canEvolve = sim.CanHeroEvolve(heroBase);
        bool canAfford = sim.CanAffordHeroEvolve(heroBase);
        ButtonUpgradeAnim button = pgs.buttonEvolve;
        pgs.textEvolveDesc.Text = isTop ? "" : GetEvolveDescription(level, canEvolve, canAfford);
        button.textDown.Text = LM.Get("UI_EVOLVE");
        button.textUp.Text = GameMath.GetDoubleString(sim.GetHeroEvolveCost(heroBase));
        pgs.SetDetails(heroBase.id, level, heroBase.equippedSkin.index);
        button.openWarningPopup = button.fakeDisabled = !canEvolve || !canAfford;
        button.gameButton.raycastTarget.Active = !isTop;
        pgs.imageMaxEvolve.Active = isTop;
        button.textUpCantAffordColorChangeForced = !canAfford;
        button.textDownCantAffordColorChangeForced = !canEvolve;
    }

    /// <summary>Who never saw a wardrobe is called once more.</summary>
    private int GetNumNewSkins(HeroDataBase hero) => sim.GetHerosNewSkinCount(hero.id) + (sim.isSkinsEverClicked ? 0 : 1);

    private static string GetEvolveDescription(int level, bool canEvolve, bool canAfford)
    {
        if (canEvolve && !canAfford)
            return LM.Get("UI_GEAR_NO_SCRAPS");
        string rarity = $"<color={GameMath.GetColorString(colorHeroLevels[level])}>{LevelString(level)}</color>";
        return string.Format(LM.Get(canEvolve ? "UI_GEAR_EVOLVE" : "UI_GEAR_3_ITEMS"), rarity);
    }

    public void OnClickedGearUpgradeButton(int ic) => UpgradeGear(panelGearScreen.panelGears[ic].gear!);

    private void UpgradeGear(Gear gear)
    {
        command = new UiCommandUpgradeGear { gear = gear };
        HeroDataBase owner = gear.data.belongsTo;
        sounds.Add(new SoundEventUiVariedVoiceSimple(owner.soundVoItem, owner.id, 1f));
    }
}
