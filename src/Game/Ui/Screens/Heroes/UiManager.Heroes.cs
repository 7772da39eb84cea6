namespace Ui;

// The heroes tab.
public partial class UiManager
{
    private const int FRAMES_TO_REFRESH = 30;

    public int heroScreenForceUpdateTimer;

    private Shown<double> shownWorldUpgradeCost, shownNewHeroCost;
    private Shown<(ChallengeUpgrade?, bool IsUnlocked)> shownWorldUpgrade;

    private void InitPanelHeroes()
    {
        PanelHeroes panel = panelHeroes;
        panel.panelTotem.InitOnClickEvents(OnClickedUpgradeTotem, () => GoTo(UiState.HEROES_RUNES, SoundArchieve.inst.uiOpenMenu));
        panel.panelWorldUpgrade.buttonUpgrade.onClick = panel.panelWorldUpgrade.buttonUpgrade.onLongPress = OnClickedBuyWorldUpgrade;
        panel.autoSkillDistributionToggle.gameButton.onClick = OnClickedAutoSkillDistribution;
        buttonLeaveBoss.onClick = buttonFightBoss.onClick = () => OnClickedBossButton(false);
        panelPrestige.buttonPrestige.onClick = () => OnClickedPrestige(false);
        panelPrestige.buttonMegaPrestige.gameButton.onClick = () => OnClickedPrestige(true);
        panelPrestige.buttonCancel.onClick = () =>
        {
            state = UiState.MODE;
            TutorialManager.NotYetPrestige();
            AddUiSound(SoundArchieve.inst.uiPopupDisappear);
        };
        InitHeroes();
        imageGoldScale = imageGold.Scale;
        imageGoldAnimTimer = GOLD_END;
        panel.buttonOpenNewHeroPanel.gameButton.onClick = () => state = UiState.HEROES_NEW;
    }

    private void InitHeroes()
    {
        for (int i = 0; i < panelHeroes.heroPanels.Count; i++)
        {
            int index = i;
            panelHeroes.heroPanels[i].InitOnClickEvents(() => OnClickedHeroUpgrade(index), () => OnClickedHeroPortrait(index));
        }
    }

    private void UpdateHeroesScreen(World activeWorld)
    {
        heroScreenForceUpdateTimer++;
        if (heroScreenForceUpdateTimer > FRAMES_TO_REFRESH)
            heroScreenForceUpdateTimer = 0;
        bool refreshes = stateJustChanged || heroScreenForceUpdateTimer == 0;
        UpdateWorldUpgrade(activeWorld);
        UpdateTotemRow(activeWorld, refreshes);
        panelHeroes.SetNumHeroes(sim.GetActiveWorldNumHeroes(), sim.GetActiveWorldNumHeroesMax());
        for (int i = 0; i < activeWorld.heroes.Count; i++)
            UpdateHeroRow(activeWorld, activeWorld.heroes[i], panelHeroes.heroPanels[i], refreshes);
        if (activeWorld.totem == null)
            return;
        panelHeroes.buttonOpenNewHeroPanel.gameButton.interactable = sim.CanAffordNewHero();
        if (refreshes && shownNewHeroCost.Changes(sim.GetNewHeroCost()))
            panelHeroes.buttonOpenNewHeroPanel.textUp.Text = GameMath.GetDoubleString(sim.GetNewHeroCost());
    }

    private void UpdateWorldUpgrade(World activeWorld)
    {
        PanelWorldUpgrade panel = panelHeroes.panelWorldUpgrade;
        bool isRift = activeWorld.gameMode == GameMode.RIFT;
        panel.Node.Active = !isRift;
        panelHeroes.autoSkillParent.Active = isRift;
        if (isRift)
        {
            panelHeroes.autoSkillDistributionToggle.isOn = activeWorld.autoSkillDistribute;
            return;
        }
        ChallengeUpgrade? next = sim.GetNextWorldUpgrade();
        ChallengeUpgrade? previous = sim.GetPrevWorldUpgrade();
        bool isUnlocked = sim.IsNextWorldUpgradeUnlocked();
        if (shownWorldUpgrade.Changes((next, isUnlocked)))
            panel.textName.Text = sim.GetWorldUpgradeDescription();
        if (shownWorldUpgradeCost.Changes(sim.GetWorldUpgradeCost()))
            panel.buttonUpgradeAnim.textUp.Text = GameMath.GetDoubleString(sim.GetWorldUpgradeCost());
        panel.SetButtonState(sim.CanAffordWorldUpgrade(), isUnlocked, next);
        if (activeWorld.gameMode == GameMode.CRUSADE)
        {
            int from = previous?.waveReq ?? 0;
            panel.SetBarState(activeWorld.activeChallenge.GetTotWave() - from, (next?.waveReq ?? -1) - from);
        }
        else
        {
            int from = previous?.stageReq ?? 0;
            panel.SetBarState(ChallengeStandard.GetStageNo(activeWorld.activeChallenge.GetTotWave() - 1) - from, (next?.stageReq ?? -1) - from);
        }
    }

    private void UpdateTotemRow(World activeWorld, bool refreshes)
    {
        PanelHero row = panelHeroes.panelTotem;
        Totem? totem = activeWorld.totem;
        panelHeroes.isTotemSelected = totem != null;
        if (refreshes)
        {
            row.Node.Active = totem != null;
            if (totem != null)
                RefreshTotemRow(row, totem);
        }
        if (totem != null)
            row.buttonUpgrade!.interactable = sim.CanAffordTotemUpgrade();
    }

    private void RefreshTotemRow(PanelHero row, Totem totem)
    {
        row.Node.Y = -160f;
        row.SetName(sim.GetTotemName());
        row.SetButtonUpgradeCost(sim.GetTotemUpgradeCost());
        row.SetLevel(sim.GetTotemLevel(), sim.GetTotemXp(), sim.GetTotemXpNeedForNextLevel());
        row.SetDamage(sim.GetTotemDamageAll(), sim.GetTotemDamageDifUpgrade());
        row.imageIconTotem!.Picture = GetSpriteTotemSmall(totem.id);
        row.SetNumNotifications(sim.GetNumAvailableToWearRunes());
    }

    private void UpdateHeroRow(World activeWorld, Hero hero, PanelHero row, bool refreshes)
    {
        double price = hero.GetUpgradeCost(true);
        if (refreshes)
            RefreshHeroRow(hero, row, price);
        row.buttonUpgrade!.interactable = activeWorld.gold.CanAfford(price);
        row.SetHealthRatio(hero.healthRatio);
    }

    private void RefreshHeroRow(Hero hero, PanelHero row, double price)
    {
        HeroDataBase heroBase = hero.GetData().GetDataBase();
        row.SetName(LM.Get(hero.GetNameKey()));
        row.SetHeroSprite(GetSpriteHeroPortrait(heroBase.id), hero.GetEvolveLevel());
        row.panelHeroClass!.SetIcon(heroBase.heroClass);
        row.SetButtonUpgradeCost(price);
        row.SetUpgradeNotification(hero.buffTotalEffect.maxCostReductionReached);
        row.SetNumNotifications(hero.numUnspentSkillPoints + sim.GetHerosNewSkinCount(heroBase.id));
        Trinket? trinket = hero.trinket;
        row.SetTrinketStatus(trinket != null, trinket != null && sim.CanUpgradeTrinket(trinket), trinket != null && trinket.IsCapped());
        row.SetHealthMax(hero.GetHealthMax());
        row.SetLevel(hero.level, hero.xp, hero.GetXpNeedForNextLevel());
        row.SetDamage(hero.GetDamageAll(), hero.GetDamageDifUpgrade());
    }

    public void OnClickedUpgradeTotem()
    {
        command = new UiCommandUpgradeTotem();
        panelHeroes.panelTotem.OnUpgraded();
    }

    public void OnClickedHeroUpgrade(int index)
    {
        command = new UiCommandUpgradeHero { index = index };
        panelHeroes.heroPanels[index].OnUpgraded();
    }

    /// <summary>Opens the hero's page on which something waits.</summary>
    public void OnClickedHeroPortrait(int index)
    {
        Hero hero = sim.activeWorld.heroes[index];
        selectedHeroGearSkills = hero;
        UiState page = UiState.HEROES_GEAR;
        if (!sim.IsThereAnySkinBought() || GetNumNewSkins(hero.GetData().GetDataBase()) == 0)
        {
            if (hero.numUnspentSkillPoints > 0)
                page = UiState.HEROES_SKILL;
            else if (hero.trinket is { } trinket && sim.CanUpgradeTrinket(trinket))
                page = UiState.HEROES_TRINKETS;
        }
        GoTo(page, SoundArchieve.inst.uiOpenMenu);
    }

    public void OnClickedBuyWorldUpgrade()
    {
        if (sim.activeWorld.activeChallenge is ChallengeRift)
        {
            if (sim.CanDraftCharm())
                state = UiState.CHARM_SELECTING;
            return;
        }
        command = new UiCommandBuyWorldUpgrade();
        panelHeroes.panelWorldUpgrade.OnUpgrade();
        AddUiSound(SoundArchieve.inst.uiWorldUpgrade);
    }

    private void OnClickedAutoSkillDistribution()
    {
        World world = sim.activeWorld;
        world.autoSkillDistribute = !world.autoSkillDistribute;
        world.shouldSoftSave = true;
        AddUiSound(world.autoSkillDistribute ? SoundArchieve.inst.uiToggleOn : SoundArchieve.inst.uiToggleOff);
    }
}
