using Engine.Host;

namespace Tests;

public sealed class HubTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();
    private UiManager Ui => screens.ui;
    private Simulator Sim => screens.sim;
    private PanelHub Hub => Ui.panelHub;
    private PanelHubModeSetup Setup => Ui.panelHubModeSetup;

    public void Dispose() => screens.Dispose();

    private void Open(UiState state)
    {
        Ui.state = state;
        screens.Pass(0.6f);
    }

    /// <summary>The mode's run is over and its team has gone home.</summary>
    private World Clear(GameMode mode)
    {
        World world = Sim.GetWorld(mode);
        world.activeChallenge.state = Challenge.State.SETUP;
        world.totem = null;
        world.heroes.Clear();
        return world;
    }

    [Fact]
    public void ATeamIsChosenBeforeAChallengeBegins()
    {
        World world = Clear(GameMode.CRUSADE);
        world.activeChallenge.numHeroesMin = 2;
        Open(UiState.HUB);
        screens.Tap(Hub.buttonGameModeCrusade.buttonInfo);
        screens.Tap(Hub.buttonGameModeCrusade.gameButton);
        Assert.Equal(UiState.HUB, Ui.state);
        screens.Tap(Hub.buttonGameModeCrusade.gameButton);
        Assert.Equal(UiState.HUB_MODE_SETUP, Ui.state);
        screens.Pass(0.2f);

        screens.Tap(Setup.buttonsSelect[0]);
        screens.Pass(0.2f);
        ButtonSelectTotem free = Ui.panelSelectTotem.buttonTotems.First(button => button.gameButton.interactable);
        Assert.DoesNotContain(free.totem!, Sim.GetBoughtTotems().Keys);
        screens.Tap(free.gameButton);
        screens.Pass(0.1f);
        screens.Tap(Ui.panelSelectTotem.buttonSelectTotem);
        screens.Pass(0.2f);
        Assert.Same(free.totem, Setup.totemDatabase);

        HeroDataBase first = ChooseHero(0);
        Assert.False(Setup.buttonStart.interactable);
        HeroDataBase second = ChooseHero(1);
        Assert.NotSame(first, second);
        screens.Tap(Setup.buttonStart);
        // Behind the curtain it led to the adventure.
        Input.AddKey(Key.Back);
        screens.Pass(1f);
        Assert.Equal(UiState.NONE, Ui.state);
        Assert.Equal(GameMode.CRUSADE, Sim.currentGameMode);
        Assert.Equal([first.id, second.id], world.heroes.Select(hero => hero.GetId()));
    }

    private HeroDataBase ChooseHero(int place)
    {
        screens.Tap(Setup.buttonsSelect[place + 1]);
        screens.Pass(0.2f);
        // The first columns can be seen without scrolling.
        ButtonNewHeroSelect free = Ui.panelNewHero.newHeroButtons.Take(8).First(button => button.gameButton.interactable);
        screens.Tap(free.gameButton);
        screens.Pass(0.1f);
        screens.Tap(Ui.panelNewHero.buttonSelectHero);
        screens.Pass(0.2f);
        return free.hero!;
    }

    [Fact]
    public void NobodySitsAtTwoPlacesOfARandomTeam()
    {
        Clear(GameMode.RIFT).activeChallenge.numHeroesMin = 5;
        Sim.unlockedHeroIds.RemoveWhere(id => !Sim.IsHeroBought(Sim.allHeroes.First(hero => hero.id == id)) && id is not (HeroIds.TAM or HeroIds.WARLOCK));
        Sim.unlockedHeroIds.UnionWith([HeroIds.TAM, HeroIds.WARLOCK]);
        int free = Sim.allHeroes.Count(hero => Sim.IsHeroUnlocked(hero.id) && !Sim.IsHeroBought(hero));
        Open(UiState.HUB);
        Ui.OnClickedGameMode(GameMode.RIFT);
        screens.Pass(0.2f);
        for (int i = 0; i < 10; i++)
        {
            Ui.Button_OnRandomTeamClick();
            HeroDataBase[] team = [.. Setup.heroDatabases.OfType<HeroDataBase>()];
            Assert.Equal(Math.Min(free, 5), team.Distinct().Count());
            Assert.Equal(team.Length, team.Distinct().Count());
        }
    }

    [Fact]
    public void AWonRiftPoursItsDustIntoTheQuest()
    {
        Sim.hasRiftQuest = true;
        Sim.riftQuestDustCollected = Sim.GetRiftQuestDustRequired();
        var rift = (ChallengeRift)Sim.GetWorld(GameMode.RIFT).activeChallenge;
        rift.unlock.isCollected = true;
        Sim.TrySwitchGameMode(GameMode.RIFT);
        rift.state = Challenge.State.WON;
        screens.Pass(0.5f);
        Assert.Equal(UiState.CHALLENGE_WIN, Ui.state);
        Assert.Contains(GameMath.GetDoubleString(rift.riftPointReward), Ui.panelChallengeWin.textReward.Text);
        screens.Tap(Ui.panelChallengeWin.button);
        Assert.False(Ui.panelChallengeWin.fadingOut);
        screens.Pass(0.6f);
        screens.Tap(Ui.panelChallengeWin.button);

        Open(UiState.HUB);
        Assert.True(Hub.isAnimatingRiftPoint);
        Assert.False(Hub.buttonGameModeRift.gameButton.interactable);
        screens.Pass(3f);
        Assert.Equal(1f, Hub.riftQuestSlider.sliderBar.GetScale());
        Assert.True(Hub.isShowingCollectButton);
        int quests = Sim.numRiftQuestsCompleted;
        screens.Tap(Hub.buttonCollectRiftReward);
        screens.Pass(0.5f);
        Assert.Equal(quests + 1, Sim.numRiftQuestsCompleted);
        Assert.False(Hub.buttonCollectRiftReward.Node.Active);
        Assert.True(Hub.buttonGameModeRift.gameButton.interactable);
    }

    /// <summary>The first second belongs to the fingers that were still fighting. The third loss of a rift brings a hint, once.</summary>
    [Theory]
    [InlineData(GameMode.CRUSADE, 3, false)]
    [InlineData(GameMode.RIFT, 2, false)]
    [InlineData(GameMode.RIFT, 3, true)]
    public void ALossIsConfirmedOnce(GameMode mode, int losses, bool brings)
    {
        Sim.TrySwitchGameMode(mode);
        World world = Sim.activeWorld;
        Sim.GetWorld(GameMode.RIFT).sameRiftChallengeLoseCount = losses;
        world.activeChallenge.state = Challenge.State.LOST;
        screens.Pass(0.7f);
        PanelChallengeLose panel = Ui.panelChallengeLose;
        Assert.Equal(UiState.CHALLENGE_LOSE, Ui.state);
        Assert.Equal(brings, panel.riftLostHint.ActiveInHierarchy);
        Assert.Equal(brings ? 0 : losses, Sim.GetWorld(GameMode.RIFT).sameRiftChallengeLoseCount);
        screens.Tap(panel.button);
        Assert.False(world.isRainingDuck);
        screens.Pass(0.5f);
        screens.Tap(panel.button);
        screens.Step();
        Assert.True(world.isRainingDuck);
        screens.Pass(0.7f);
        Assert.Equal(UiState.NONE, Ui.state);
    }

    [Fact]
    public void ALockOpensBeforeItsModeDoes()
    {
        ButtonGameMode button = Hub.buttonGameModeCrusade;
        Unlock unlock = Sim.GetWorld(GameMode.CRUSADE).unlockMode!;
        unlock.isCollected = false;
        Open(UiState.HUB);
        Assert.True(button.lockedObject.Active);
        Assert.Equal(unlock.GetReqString(), button.textLock.Text);

        unlock.isCollected = true;
        // A breath of the lock that ends meanwhile would free the button.
        button.spineAnimLock.Time = 0f;
        button.StartUnlockAnim(0.6f);
        screens.Pass(0.3f);
        screens.Tap(button.gameButton);
        Assert.Equal(UiState.HUB, Ui.state);
        Assert.True(button.lockedObject.Active);
        screens.Pass(2f);
        Assert.False(button.lockedObject.Active);
        Assert.True(button.gameButton.interactable);
    }
}
