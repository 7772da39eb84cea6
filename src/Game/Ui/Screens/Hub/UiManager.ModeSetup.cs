using Engine.Drawing;
using Engine.Host;

namespace Ui;

// The way into a mode: straight to the battle, or first to the page that asks for the team.
public partial class UiManager
{
    private const float START_BESIDE_RANDOM = 80f;

    private void InitHubModeSetup()
    {
        PanelHubModeSetup page = panelHubModeSetup;
        page.buttonStart.onClick = OnClickedModeSetupComplete;
        page.buttonsSelect[0].onClick = page.buttonsSelected[0].onClick = () => GoTo(UiState.HUB_MODE_SETUP_TOTEM, SoundArchieve.inst.uiPopupAppear);
        for (int i = 1; i < page.buttonsSelect.Length; i++)
        {
            int hero = i - 1;
            page.buttonsSelect[i].onClick = page.buttonsSelected[i].onClick = () => OnClickedSelectHeroModeSetup(hero);
        }
        panelSelectTotem.buttonSelectTotem.onClick = OnClickedSelectTotem;
        foreach (GameButton button in panelSelectTotem.buttonCloses)
            button.onClick = () => GoTo(UiState.HUB_MODE_SETUP, SoundArchieve.inst.uiPopupDisappear);
        BacksWith(page.buttonBack, UiState.HUB);
        page.buttonSelectRift.onClick = () =>
        {
            GoTo(UiState.RIFT_SELECT_POPUP, SoundArchieve.inst.uiPopupAppear);
            AddUiSound(SoundArchieve.inst.uiOpenTabClick);
        };
        page.buttonRiftInfo.onClick = () => GoTo(UiState.RIFT_EFFECTS_INFO, SoundArchieve.inst.uiPopupAppear);
        page.randomTeam.onClick = () =>
        {
            Button_OnRandomTeamClick();
            AddUiSound(SoundArchieve.inst.uiWorldUpgrade);
        };
    }

    public void OnClickedGameMode(GameMode mode)
    {
        if (sim.IsGameModeAlreadySetup(mode))
        {
            command = new UiCommandGameModeSwitch { toMode = mode };
            panelTransitionSpine.StartAnim(UiState.NONE);
        }
        else
        {
            SetUpPage(mode);
            state = UiState.HUB_MODE_SETUP;
        }
        tabBarButtons[3].text.Text = LM.Get(mode == GameMode.RIFT ? "UI_CHARMS" : "UI_TAB_ARTIFACTS");
        AddUiSound(SoundArchieve.inst.uiInteractModeButton);
    }

    private void SetUpPage(GameMode mode)
    {
        World world = sim.GetWorld(mode);
        switch (mode)
        {
            case GameMode.STANDARD:
                SetUpForAdventure(world);
                break;
            case GameMode.CRUSADE:
                SetUpForTimeChallenge(world.activeChallenge as ChallengeTime ?? throw new NotImplementedException());
                break;
            case GameMode.RIFT:
                panelHubModeSetup.SetForRift();
                SetUpForRift(world);
                Log.Warning("Setup For: " + GetModeName(mode));
                break;
            default:
                throw new NotImplementedException();
        }
    }

    private void SetUpForAdventure(World world)
    {
        PanelHubModeSetup page = panelHubModeSetup;
        page.SetForNormal();
        page.SetMode(GameMode.STANDARD, world.activeChallenge.hasRing, world.activeChallenge.numHeroesMin);
        page.challengePanel.Active = page.teamSelectPanel.Active = true;
        Unlock? next = world.GetNextUnlock();
        page.textChallenge.Text = next?.GetReqString() ?? "";
        page.textNextReward.Text = LM.Get("UI_UNLOCK_NEXT_REWARD");
        SetPanelModeSetupReward(next);
    }

    private void SetUpForTimeChallenge(ChallengeTime challenge)
    {
        PanelHubModeSetup page = panelHubModeSetup;
        page.SetForNormal();
        page.textNextReward.Text = LM.Get("UI_UNLOCK_REWARD");
        bool hasReward = challenge.unlock != null;
        page.SetMode(GameMode.CRUSADE, hasReward && challenge.hasRing, hasReward ? challenge.numHeroesMin : -1);
        page.challengePanel.Active = page.teamSelectPanel.Active = hasReward;
        if (hasReward)
            ShowGoal(challenge);
        SetPanelModeSetupReward(challenge.unlock);
    }

    private void SetUpForRift(World world)
    {
        PanelHubModeSetup page = panelHubModeSetup;
        ChallengeRift rift = world.activeChallenge as ChallengeRift ?? throw new NotImplementedException();
        page.textNextReward.Text = LM.Get("UI_UNLOCK_REWARD");
        page.SetRiftEffects(rift, this);
        page.SetMode(GameMode.RIFT, rift.hasRing, rift.numHeroesMin);
        page.selectedRiftNo.Text = (world.GetActiveChallengeIndex() + 1).ToString();
        page.challengePanel.Active = page.teamSelectPanel.Active = true;
        ShowGoal(rift);
        if (rift.unlock.isCollected)
            SetPanelModeSetupRewardAeonDust(rift.riftPointReward);
        else
            SetPanelModeSetupReward(rift.unlock);
    }

    private void ShowGoal(ChallengeTime challenge)
    {
        int waves = challenge.GetTargetTotWave();
        panelHubModeSetup.textChallenge.Text = string.Format(LM.Get(waves > 1 ? "UI_UNLOCK_DEFEAT_WAVES" : "UI_UNLOCK_DEFEAT_WAVES_1"), waves);
        panelHubModeSetup.textTime.Text = GameMath.GetTimeString(challenge.dur);
    }

    private void UpdateHubModeSetupScreen()
    {
        PanelHubModeSetup page = panelHubModeSetup;
        page.buttonStart.interactable = page.CanSetupBeCompleted();
        page.BeckonToFreePlace();
        bool isRift = page.mode == GameMode.RIFT;
        if (stateJustChanged)
        {
            page.randomTeam.Node.Active = isRift;
            page.buttonStart.Node.X = isRift ? START_BESIDE_RANDOM : 0f;
            if (isRift && page.challengeIndexChanged)
                SetUpForRift(sim.GetWorld(GameMode.RIFT));
        }
        if (isRift)
            page.riftDiscoveryNotificationBadge.numNotifications = sim.IsNextRiftsDiscoverable() ? 1 : 0;
        page.challengeIndexChanged = false;
    }

    private void SetModeSetupButtons()
    {
        PanelHubModeSetup page = panelHubModeSetup;
        Picture? ring = page.totemDatabase == null ? null : GetSpriteTotemSmall(page.totemDatabase.id);
        page.SetSelectedButtons(ring, Array.ConvertAll(page.heroDatabases, hero => hero == null ? null : GetSpriteHeroPortrait(hero.id)));
    }

    /// <summary>Whoever has time comes along. Places for which nobody is left stay free.</summary>
    public void Button_OnRandomTeamClick()
    {
        PanelHubModeSetup page = panelHubModeSetup;
        List<HeroDataBase> candidates = sim.allHeroes.FindAll(hero => sim.IsHeroUnlocked(hero.id) && !sim.IsHeroBought(hero));
        for (int i = 0; i < page.heroDatabases.Length; i++)
        {
            page.heroDatabases[i] = null;
            if (candidates.Count == 0)
                continue;
            int drawn = GameMath.GetRandomInt(0, candidates.Count, GameMath.RandType.NoSeed);
            page.heroDatabases[i] = candidates[drawn];
            candidates.RemoveAt(drawn);
        }
        if (page.shouldTotemBeSelected && sim.GetRandomTotemNotBought() is { } ring)
            page.totemDatabase = ring;
        SetModeSetupButtons();
    }

    public void OnClickedSelectHeroModeSetup(int index)
    {
        state = UiState.HUB_MODE_SETUP_HERO;
        // Whoever had the place can be chosen again.
        panelHubModeSetup.heroDatabases[index] = null;
        panelHubModeSetup.whichHeroButtonSelected = index;
        AddUiSound(SoundArchieve.inst.uiPopupAppear);
    }

    private void OnClickedSelectNewHero()
    {
        HeroDataBase hero = panelNewHero.newHeroButtons[panelNewHero.selected].hero!;
        panelHubModeSetup.OnClickedSelectNewHero(hero);
        GoTo(UiState.HUB_MODE_SETUP, SoundArchieve.inst.uiNewHeroBuy);
    }

    public void OnClickedModeSetupComplete()
    {
        PanelHubModeSetup page = panelHubModeSetup;
        command = new UICommandCompleteModeSetup { mode = page.mode, totemDatabase = page.totemDatabase, heroDatabases = page.heroDatabases! };
        panelTransitionSpine.StartAnim(UiState.NONE);
    }
}
