namespace Tests;

public class SkillScreenTests
{
    [Fact]
    public void APointIsSpentOnTheChosenSkillAndTheLastOneClosesIt()
    {
        using Screens screens = Open(points: 2, out Hero hero);
        PanelSkillsScreen panel = screens.ui.panelSkillsScreen;

        screens.Tap(panel.buttonsBranch1[2].gameButton);
        Assert.Equal((0, 2), (screens.ui.GetSkillTreeBranchIndex(), screens.ui.GetSkillTreeSkillIndex()));
        Assert.Equal(hero.GetSkillDesc(0, 2), panel.textSkillInfo.Text);

        int level = hero.skillTreeProgressGained.branches[0][2];
        screens.Tap(panel.buttonUpgrade);
        Assert.True(panel.panelSkillInfo.ActiveInHierarchy);
        screens.Tap(panel.buttonUpgrade);
        Assert.Equal((0, level + 2), (hero.numUnspentSkillPoints, hero.skillTreeProgressGained.branches[0][2]));
        Assert.False(panel.panelSkillInfo.ActiveInHierarchy);
        Assert.Equal("0", panel.textUnspentSkillPoints.Text);

        screens.Tap(panel.buttonsBranch1[2].gameButton);
        Assert.Equal(hero.GetSkillDesc(0, 2), panel.textSkillInfo.Text);
    }

    [Fact]
    public void AnotherSkillIsChosenAtOnceAndATapOnTheChosenOneClosesIt()
    {
        using Screens screens = Open(points: 1, out _);
        PanelSkillsScreen panel = screens.ui.panelSkillsScreen;
        screens.Tap(panel.buttonsBranch1[0].gameButton);
        screens.Tap(panel.buttonUlti.gameButton);
        Assert.Equal(-1, screens.ui.GetSkillTreeBranchIndex());
        screens.Tap(panel.buttonsBranch2[1].gameButton);
        Assert.Equal((1, 1), (screens.ui.GetSkillTreeBranchIndex(), screens.ui.GetSkillTreeSkillIndex()));
        screens.Pass(0.5f);
        screens.Tap(panel.buttonsBranch2[1].gameButton);
        Assert.Equal(-2, screens.ui.GetSkillTreeBranchIndex());
    }

    [Fact]
    public void OneTapUpgradesSpendPointsWhileTheNodeIsHeld()
    {
        using Screens screens = Open(points: 3, out Hero hero);
        PanelSkillsScreen panel = screens.ui.panelSkillsScreen;
        screens.Tap(panel.buttonOneTapUpgrade.gameButton);
        screens.Tap(panel.buttonsBranch1[1].gameButton);
        Assert.Equal(2, hero.numUnspentSkillPoints);
        Assert.False(panel.panelSkillInfo.Active);

        screens.Tap(panel.buttonsBranch1[1].gameButton, seconds: 1f);
        Assert.Equal(0, hero.numUnspentSkillPoints);
    }

    [Fact]
    public void TheNextHeroAfterTheLastIsTheFirst()
    {
        using Screens screens = Open(points: 0, out Hero first);
        int count = screens.sim.activeWorld.heroes.Count;
        for (int i = 0; i < count; i++)
        {
            Assert.Same(screens.sim.activeWorld.heroes[i], screens.ui.selectedHeroGearSkills);
            screens.Tap(screens.ui.panelSkillsScreen.buttonHeroNext);
        }
        Assert.Same(first, screens.ui.selectedHeroGearSkills);
    }

    [Fact]
    public void ASkillThatTheNextHeroHasNotReachedIsClosed()
    {
        using Screens screens = Open(points: 0, out _);
        Hero next = screens.sim.activeWorld.heroes[1];
        foreach (int[] branch in next.skillTreeProgressGained.branches)
            Array.Fill(branch, -1);
        next.UpdateSkillTreeProgress();
        Array.Fill(next.GetData().GetDataBase().skillBranchesEverUnlocked, 0);

        PanelSkillsScreen panel = screens.ui.panelSkillsScreen;
        screens.Tap(panel.buttonsBranch1[2].gameButton);
        screens.Tap(panel.buttonHeroNext);
        Assert.Same(next, screens.ui.selectedHeroGearSkills);
        Assert.False(panel.panelSkillInfo.Active);
    }

    private static Screens Open(int points, out Hero hero)
    {
        var screens = Screens.Grown();
        hero = screens.sim.activeWorld.heroes[0];
        // Something is left to learn in every branch.
        foreach (int[] branch in hero.skillTreeProgressGained.branches)
            Array.Fill(branch, 0);
        hero.skillTreeProgressGained.ulti = 0;
        hero.UpdateSkillTreeProgress();
        hero.RefreshSkillsAccordingToProgress();
        hero.numUnspentSkillPoints = points;
        screens.sim.skillOneTapUpgrade = false;
        screens.ui.state = UiState.HEROES;
        screens.ui.selectedHeroGearSkills = hero;
        screens.ui.state = UiState.HEROES_SKILL;
        screens.Pass(1f);
        return screens;
    }
}
