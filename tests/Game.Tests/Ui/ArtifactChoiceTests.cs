using Engine.Scene;

namespace Tests;

using Step = PanelArtifactsReroll.State;

/// <summary>The two artifacts side by side, from the list and back to it.</summary>
public class ArtifactChoiceTests
{
    [Theory]
    [InlineData(1e9, new[] { Step.Begin, Step.PreviousArtifactSlide, Step.NewArtifactAppear, Step.NewArtifactSlide, Step.RerollAgainAppear, Step.Choose })]
    [InlineData(0, new[] { Step.Begin, Step.PreviousArtifactSlide, Step.NewArtifactAppear, Step.NewArtifactSlide, Step.Choose })]
    public void ItRunsByItselfUntilThePlayerHasToChoose(double mythstones, Step[] expected)
    {
        using var screens = Screens.Grown();
        screens.sim.mythstones.InitZero();
        screens.sim.mythstones.Increment(mythstones);
        PanelArtifactsReroll panel = Open(screens);
        List<Step> passed = [panel.state = Step.Begin];
        for (int i = 0; i < 300 && passed[^1] != Step.Choose; i++)
        {
            Assert.False(panel.panelRerolledArtifactNew.buttonSelect.interactable);
            screens.Step();
            if (panel.state != passed[^1])
                passed.Add(panel.state);
        }
        Assert.Equal(expected, passed);
        Assert.True(panel.panelRerolledArtifactNew.buttonSelect.interactable);
        Assert.Equal(panel.artifactStoneNewGoalPos, panel.panelRerolledArtifactNew.artifactStone.Node.At);

        panel.Choose(isNew: true);
        screens.Pass(1.2f);
        Node cup = panel.panelRerolledArtifactNew.imageStoneHolder;
        Assert.Equal((Step.End, false, 1f), (panel.state, panel.boxArtifactsScreen!.Active, cup.ScaleX));
        Assert.True(Vector3.Distance(panel.boxArtifactsScreen.Position, cup.Position) < 0.001f);
    }

    private static PanelArtifactsReroll Open(Screens screens)
    {
        List<Artifact> artifacts = screens.sim.GetSortedRegularArtifacts();
        Node cup = new("Cup") { At = new(150f, -200f) }, stone = new("Stone") { At = new(150f, -160f) };
        var panel = new PanelArtifactsReroll { sim = screens.sim, newArtifact = artifacts[^1], boxArtifactsScreen = cup, stoneArtifactsScreen = stone };
        screens.stage.Canvas.Add(cup, stone, panel.Node);
        UiManager.RegisterObjects(panel.Node);
        UiManager.HandleInstantiate(panel.Node);
        Fill(panel.panelRerolledArtifactOld, artifacts[0]);
        Fill(panel.panelRerolledArtifactNew, artifacts[^1]);
        return panel;
    }

    private static void Fill(PanelNewArtifact card, Artifact artifact) =>
        card.SetDetails(artifact, UiManager.GetEffectTypeSprite(artifact.GetCategoryType(), artifact.effects[0].GetType()));
}
