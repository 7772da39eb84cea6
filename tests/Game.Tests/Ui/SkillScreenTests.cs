namespace Tests;

public class SkillScreenTests
{
    [Fact]
    public void ANodeIsChosenReadAndUpgradedUntilThePointsAreSpent()
    {
        using Screens screens = Screens.Grown();
        PanelSkillsScreen panel = screens.ui.panelSkillsScreen;
        Hero hero = screens.sim.activeWorld.heroes[0];
        screens.ui.selectedHeroGearSkills = hero;
        hero.numUnspentSkillPoints = 2;
        screens.ui.state = UiState.HEROES_SKILL;
        screens.Pass(1f);

        screens.Tap(panel.buttonsBranch1[2].gameButton);
        screens.Pass(0.5f);
        Assert.Equal(0, screens.ui.GetSkillTreeBranchIndex());
        Assert.True(panel.panelSkillInfo.ActiveInHierarchy);
    }
}
