namespace Tests;

/// <summary>Gear, runes and artifacts, as they are tapped.</summary>
public class ItemScreenTests
{
    [Fact]
    public void GearStandsInTheOrderItWasFoundAndTakesScraps()
    {
        using var screens = Screens.Grown();
        Simulator sim = screens.sim;
        HeroDataBase hero = sim.activeWorld.heroes[0].GetData().GetDataBase();
        hero.evolveLevel = 0;
        List<GearData> all = sim.GetHeroGears(hero);
        sim.boughtGears.RemoveAll(gear => gear.data.belongsTo == hero);
        sim.boughtGears.Add(new Gear(all[2], 0));
        OpenHero(screens, UiState.HEROES_GEAR);

        PanelGear found = screens.ui.panelGearScreen.panelGears[0], missing = screens.ui.panelGearScreen.panelGears[1];
        Assert.Same(all[2], found.gear!.data);
        Assert.False(missing.infoParent.Active || missing.buttonUpgrade.Node.Active);
        double scraps = sim.scraps.GetAmount();
        screens.Tap(found.buttonUpgrade.gameButton);
        Assert.Equal((1, scraps - Simulator.GEAR_LEVEL_UP_COSTS[0]), (found.gear.level, sim.scraps.GetAmount()));
        Assert.Equal(GameMath.GetDoubleString(Simulator.GEAR_LEVEL_UP_COSTS[1]), found.buttonUpgrade.textUp.Text);

        // Two pieces are missing, so the way to evolve is a word of advice.
        screens.Tap(screens.ui.panelGearScreen.buttonEvolve.gameButton);
        Assert.Equal(UiState.CURRENCY_WARNING, screens.ui.state);
    }

    /// <summary>Those of a trinket that was just taken apart are still flying when one turns to the gear.</summary>
    [Fact]
    public void GearCanBeRaisedAsSoonAsTheScrapsHaveArrived()
    {
        using var screens = Screens.Grown();
        HeroDataBase hero = screens.sim.activeWorld.heroes[0].GetData().GetDataBase();
        screens.sim.GetHeroBoughtGears(hero)[0].level = 0;
        screens.sim.scraps.SetAmountForLoading(0);
        OpenHero(screens, UiState.HEROES_GEAR);
        WakesWithScraps(screens, screens.ui.panelGearScreen);

        screens.sim.scraps.SetAmountForLoading(0);
        screens.ui.state = UiState.HUB_DATABASE_HEROES;
        screens.Step();
        screens.ui.OnClickedNewHeroDatabase(Array.FindIndex(screens.ui.panelHubDatabase.buttonHeroes, button => button.hero == hero));
        screens.Step();
        WakesWithScraps(screens, screens.ui.panelHubDatabase.panelGear);
    }

    private static void WakesWithScraps(Screens screens, PanelGearScreen page)
    {
        GameButton upgrade = page.panelGears[0].buttonUpgrade.gameButton;
        Assert.False(upgrade.interactable);
        screens.sim.scraps.Increment(1e9);
        screens.Pass(0.1f);
        Assert.True(upgrade.interactable);
    }

    [Fact]
    public void ARuneFliesIntoTheNextSlotAndComesOffAgain()
    {
        using var screens = Screens.Grown();
        Simulator sim = screens.sim;
        TotemDataBase ring = sim.activeWorld.totem!.GetData().GetDataBase();
        sim.TryUpdateRunes(ring, [sim.GetBoughtRunes(ring)[0]]);
        screens.ui.state = UiState.HEROES;
        screens.ui.state = UiState.HEROES_RUNES;
        screens.Pass(1f);

        PanelHeroesRunes panel = screens.ui.panelHeroesRunes;
        string second = panel.panelRunes[1].runeId;
        screens.Tap(panel.panelRunes[1].buttonUse);
        screens.Pass(0.3f);
        Assert.Equal(second, sim.GetWornRunes(ring)[1].id);
        Assert.Equal(panel.wornRunePositions[1], panel.wornRunes[1].At);
        Assert.Equal([true, true, false], panel.wornRunes.Select(rune => rune.Enabled));
        screens.Tap(panel.panelRunes[0].buttonRemove);
        Assert.Equal([second], sim.GetWornRunes(ring).Select(rune => rune.id));
    }

    [Fact]
    public void AnArtifactIsCookedShownAndPutOnTheList()
    {
        using Screens screens = OpenArtifacts(artifacts: 3);
        PanelArtifactScroller list = screens.ui.panelArtifactScroller;
        PanelArtifactsCraft craft = screens.ui.panelArtifactsCraft;
        double before = screens.sim.GetArtifactTotalQuality();
        screens.Tap(list.craftButton.gameButton);
        Assert.Equal((UiState.ARTIFACTS_CRAFT, 4), (screens.ui.state, screens.sim.artifacts.Count));

        screens.Pass(2.6f);
        Assert.Equal(PanelArtifactsCraft.State.Tap, craft.state);
        for (int taps = 0; taps < 40 && craft.state == PanelArtifactsCraft.State.Tap; taps++)
            screens.Tap(craft.gameButton);
        screens.Pass(1.6f);
        Assert.Equal(PanelArtifactsCraft.State.WaitForSelect, craft.state);
        Assert.Equal(screens.sim.artifacts[3].GetName(), craft.craftedArtifactWidget.artifactNameLabel.Text);

        screens.Tap(craft.selectButton);
        screens.Pass(0.65f);
        Assert.Equal(UiState.ARTIFACTS, screens.ui.state);
        Assert.InRange(list.qpToShow, before, screens.sim.GetArtifactTotalQuality());
        Assert.Equal(ButtonArtifact.State.FULL, list.buttonArtifacts[3].state);
        Assert.True(list.buttonArtifacts[3].artifactStone.Node.ActiveInHierarchy);
        screens.Pass(2.2f);
        Assert.False(list.isAnimatingQp);
        Assert.Equal(GameMath.GetDoubleString(screens.sim.GetArtifactTotalQuality()), list.textQpAmount.Text);
    }

    [Fact]
    public void AnArtifactIsRolledAgainAndOneOfTwoIsKept()
    {
        using Screens screens = OpenArtifacts(artifacts: 3);
        PanelArtifactScroller list = screens.ui.panelArtifactScroller;
        ArtifactRerollWindow window = screens.ui.panelArtifactsRerollWindow;
        Artifact old = screens.sim.artifacts[1];
        foreach (bool keepsOld in (bool[])[true, false])
        {
            screens.Tap(list.buttonArtifacts[1].gameButton);
            screens.Pass(0.3f);
            screens.Tap(list.panelSelectedArtifact.buttonReroll.gameButton);
            screens.Tap(window.rerollSelect);
            Assert.True(window.isAnimating && screens.ui.state == UiState.ARTIFACTS_REROLL);
            screens.Pass(2.5f);
            screens.Tap(window.rerollButton.gameButton);
            screens.Pass(2f);
            Artifact rolled = screens.sim.GetArtifactOnHand(1)!;
            Assert.Equal((old.GetName(), rolled.GetName()), (window.artifactWidget1.artifactNameLabel.Text, window.artifactWidget2.artifactNameLabel.Text));
            if (keepsOld)
                screens.Tap(window.artifactWidget1.button!);
            screens.Tap(window.rerollSelect);
            screens.Pass(1.5f);
            Assert.Same(keepsOld ? old : rolled, screens.sim.artifacts[1]);
            Assert.Equal(UiState.ARTIFACTS, screens.ui.state);
            Assert.True(list.buttonArtifacts[1].artifactStone.Node.ActiveInHierarchy);
        }
    }

    /// <summary>A boss who falls behind the page may bring what was missing.</summary>
    [Fact]
    public void AnArtifactCanBeRolledAgainAsSoonAsTheMythstonesAreThere()
    {
        using Screens screens = OpenArtifacts(artifacts: 3);
        screens.sim.mythstones.SetAmountForLoading(0);
        screens.Tap(screens.ui.panelArtifactScroller.buttonArtifacts[1].gameButton);
        GameButton reroll = screens.ui.panelArtifactScroller.panelSelectedArtifact.buttonReroll.gameButton;
        Assert.False(reroll.interactable);
        screens.sim.mythstones.Increment(1e12);
        screens.Pass(0.1f);
        Assert.True(reroll.interactable);
    }

    /// <summary>Whoever reads that a kind is full looks for no more of it.</summary>
    [Fact]
    public void OnlyAKindAtItsLimitIsMarkedFull()
    {
        using Screens screens = OpenArtifacts(artifacts: 0);
        bool IsFull(ArtifactEffectType type, double share)
        {
            ArtifactEffect effect = Artifact.GetEffect(type).GetCopy();
            effect.Restore(effect.GetAmountAllowed([]) * share);
            screens.sim.artifacts = [new Artifact { effects = [effect] }];
            screens.sim.OnArtifactsChanged();
            screens.ui.GetAttributeString((int)type, true, out _, out bool isFull);
            return isFull;
        }

        foreach (ArtifactEffectType type in Enum.GetValues<ArtifactEffectType>())
        {
            ArtifactEffect kind = Artifact.GetEffect(type);
            if (kind is ArtifactEffectMythical or ArtifactEffectQuickWaveAfterBoss || !kind.IsLimited())
                continue;
            Assert.Equal((type, false, true), (type, IsFull(type, 0.95), IsFull(type, 1)));
        }
    }

    [Fact]
    public void TheDetailsOpenBelowTheRowAndFollowAPinnedArtifact()
    {
        using Screens screens = OpenArtifacts(artifacts: 8);
        PanelArtifactScroller list = screens.ui.panelArtifactScroller;
        Artifact chosen = screens.sim.artifacts[6];
        screens.Tap(list.buttonArtifacts[6].gameButton);
        screens.Pass(0.3f);
        float gap = list.panelSelectedArtifact.Node.Height + 50f;
        Assert.Equal([-160f, -380f, -600f - gap], new[] { 4, 9, 10 }.Select(i => list.buttonArtifacts[i].Node.Y));
        Assert.Equal(list.scrollRect.Range.Y, list.scrollRect.Content!.Y, 1);
        Assert.Equal(chosen.GetName(), list.panelSelectedArtifact.textArtifactName.Text);

        screens.Tap(list.panelSelectedArtifact.buttonPin);
        screens.Pass(0.3f);
        Assert.Equal((0, true), (list.selectedArtifactIndex, list.buttonArtifacts[0].imagePin.Active));
        Assert.Same(chosen, screens.sim.GetSortedRegularArtifacts()[0]);
        screens.Tap(list.buttonArtifacts[0].gameButton);
        Assert.False(list.panelSelectedArtifact.Node.Active);
    }

    [Fact]
    public void ASlotIsBoughtWithTheSecondTap()
    {
        using Screens screens = OpenArtifacts(artifacts: 0);
        PanelArtifactScroller list = screens.ui.panelArtifactScroller;
        double credits = screens.sim.credits.GetAmount();
        screens.Tap(list.buttonUnlockSlot.gameButton);
        Assert.True(list.buttonUnlockSlot.isLevelUp);
        // A double click is not yet a yes, and neither is a triple one.
        screens.Tap(list.buttonUnlockSlot.gameButton);
        screens.Tap(list.buttonUnlockSlot.gameButton);
        Assert.Equal((4, credits), (screens.sim.numArtifactSlots, screens.sim.credits.GetAmount()));
        screens.Pass(0.5f);
        screens.Tap(list.buttonUnlockSlot.gameButton);
        Assert.Equal((5, credits - Simulator.ARTIFACT_SLOT_COSTS[0]), (screens.sim.numArtifactSlots, screens.sim.credits.GetAmount()));
        Assert.Equal(list.buttonArtifacts[5].Node.At, list.buttonUnlockSlot.Node.At);
    }

    private static void OpenHero(Screens screens, UiState page)
    {
        screens.ui.state = UiState.HEROES;
        screens.ui.selectedHeroGearSkills = screens.sim.activeWorld.heroes[0];
        screens.ui.state = page;
        screens.Pass(1f);
    }

    private static Screens OpenArtifacts(int artifacts)
    {
        var screens = Screens.Grown();
        Simulator sim = screens.sim;
        sim.artifacts.RemoveAll(artifact => artifact.IsLegendaryPlus());
        sim.artifacts.RemoveRange(artifacts, sim.artifacts.Count - artifacts);
        sim.artifactsPinned.Clear();
        sim.numArtifactSlots = Math.Max(4, artifacts + 1);
        sim.OnArtifactsChanged();
        screens.ui.state = UiState.ARTIFACTS;
        screens.Pass(1f);
        return screens;
    }
}
