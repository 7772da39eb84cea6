namespace Tests;

public sealed class HeroesTabTests : IDisposable
{
    private readonly Screens screens = new(CreateYoungGame());
    private UiManager Ui => screens.ui;
    private World World => screens.sim.activeWorld;

    public HeroesTabTests()
    {
        screens.Tap(Ui.tabBarButtons[2].gameButton);
        screens.Pass(0.6f);
    }

    public void Dispose() => screens.Dispose();

    private static Simulator CreateYoungGame()
    {
        var player = new DevTools.AutoPlayer(7);
        player.Play(300f);
        player.sim.activeWorld.gold.Increment(1e6);
        return player.sim;
    }

    [Fact]
    public void TheUpgradeButtonRaisesTheHeroAndWhatTheRowShows()
    {
        Hero hero = World.heroes[0];
        PanelHero row = Ui.panelHeroes.heroPanels[0];
        int xp = hero.xp + hero.level * 100;
        string damage = row.textDamageValue!.Text;
        screens.Tap(row.buttonUpgrade!);
        screens.Pass(0.5f);
        Assert.True(hero.xp + hero.level * 100 > xp);
        Assert.NotEqual(damage, row.textDamageValue.Text);
        Assert.Equal(GameMath.GetDoubleString(hero.GetUpgradeCost(true)), row.buttonUpgradeAnim!.textUp.Text);
        Assert.Equal(hero.xp / (hero.GetXpNeedForNextLevel() - 1f), row.xpBar!.GetScale(), 4);
    }

    /// <summary>From the tab to a hero who fights: every button is reached by a tap on the screen.</summary>
    [Fact]
    public void AHeroIsHired()
    {
        int count = World.heroes.Count;
        screens.Tap(Ui.panelHeroes.buttonOpenNewHeroPanel.gameButton);
        screens.Pass(0.3f);
        Assert.Equal(UiState.HEROES_NEW, Ui.state);
        PanelNewHero panel = Ui.panelNewHero;
        Assert.False(panel.heroInfosParent.ActiveInHierarchy);

        ButtonNewHeroSelect free = panel.newHeroButtons.First(button => button.gameButton.interactable && screens.sim.unlockedHeroIds.Contains(button.hero!.id));
        screens.Tap(free.gameButton);
        screens.Step();
        Assert.True(panel.heroInfosParent.ActiveInHierarchy);
        screens.Tap(panel.buttonNewHeroBuy.gameButton);
        screens.Step();
        Assert.Equal(UiState.NONE, Ui.state);
        Assert.Equal(count + 1, World.heroes.Count);
        Assert.Equal(free.hero!.id, World.heroes[^1].GetId());
    }

    [Fact]
    public void ADoubleClickChoosesAHero()
    {
        Ui.state = UiState.HEROES_NEW;
        screens.Step();
        PanelNewHero panel = Ui.panelNewHero;
        int hero = panel.newHeroButtons.FindIndex(button => button.gameButton.interactable);
        screens.Tap(panel.newHeroButtons[hero].gameButton);
        screens.Tap(panel.newHeroButtons[hero].gameButton);
        Assert.Equal(hero, panel.selected);
    }

    [Fact]
    public void ALockedHeroOnlyTellsTheHint()
    {
        Ui.state = UiState.HEROES_NEW;
        screens.Step();
        PanelNewHero panel = Ui.panelNewHero;
        ButtonNewHeroSelect locked = panel.newHeroButtons.First(button => !screens.sim.unlockedHeroIds.Contains(button.hero!.id));
        screens.Tap(locked.gameButton);
        screens.Step();
        Assert.True(panel.noHeroSelectedObject.Active);
        Assert.Contains(locked.unlockLevelLabel.Text, panel.textNoHeroDesc.Text);
        Assert.False(panel.buttonNewHeroBuy.gameButton.interactable || panel.buttonSelectHero.interactable);
    }

    /// <summary>Rows and button stay inside the page, with and without a ring.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(4, true)]
    [InlineData(5, true)]
    [InlineData(5, false)]
    public void EveryRowFindsRoom(int numHeroes, bool hasRing)
    {
        PanelHeroes panel = Ui.panelHeroes;
        panel.isTotemSelected = hasRing;
        panel.SetNumHeroes(numHeroes, 5);
        float lowest = panel.Node.Children.Where(row => row.Active).Min(row => row.Y - row.Height * row.Pivot.Y);
        Assert.InRange(lowest, -1230f, 0f);
        Assert.Equal(numHeroes < 5, panel.buttonOpenNewHeroPanel.Node.Active);
    }

    /// <summary>The scroll rolls up with a purchase and opens again when the next upgrade is there already.</summary>
    [Fact]
    public void TheScrollFollowsTheWorldUpgrades()
    {
        var scroll = new Papyr();
        ChallengeUpgrade upgrade = new ChallengeUpgradeGold(2.0);
        void Tell(bool isUnlocked, int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                scroll.SetUnlocked(isUnlocked, upgrade);
                scroll.VhoUpdate(Screens.FRAME);
            }
        }

        scroll.Init();
        Tell(true, 90);
        Assert.Equal((scroll.maxHeight, 0f), (scroll.rect.Height, scroll.imageLock.Alpha));
        scroll.OnUpgrade();
        Tell(false, 60);
        Assert.Equal((scroll.minHeight, 1f), (scroll.rect.Height, scroll.imageLock.Alpha));
        Assert.False(scroll.imageIcon.Active);
        Tell(true, 90);
        Assert.Equal(scroll.maxHeight, scroll.rect.Height);

        // Behind the popup of new heroes it was told nothing; then comes another mode.
        scroll.VhoUpdate(1f);
        upgrade = new ChallengeUpgradeHealth(2.0);
        Tell(true, 1);
        Assert.Equal(scroll.spriteIconTypeHealthUp, scroll.imageIcon.Picture);
    }

    [Fact]
    public void UnlockedHeroesComeFirst()
    {
        HeroDataBase[] heroes = [.. screens.sim.allHeroes.Take(4)];
        HashSet<string> unlocked = [heroes[1].id, heroes[3].id];
        Assert.Equal([heroes[1], heroes[3], heroes[2], heroes[0]], UiManager.SortHeroesByUnlocked([.. heroes], unlocked));
    }
}
