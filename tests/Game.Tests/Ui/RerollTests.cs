using Engine.Scene;

namespace Tests;

/// <summary>An artifact tried again by somebody who closes the game before he has chosen.</summary>
public sealed class RerollTests : IDisposable
{
    private const int ARTIFACTS = 3;

    private readonly Player player = new(DevTools.LongGame.Create(1));

    private static UiManager Ui => Player.Ui;
    private static Simulator Sim => Player.Sim;
    private static Stage Stage => Player.Stage;

    public void Dispose() => player.Dispose();

    [Fact]
    public void WhoClosesTheGameWithTwoArtifactsInHandLosesAndGainsNothing()
    {
        double mythstones = Sim.mythstones.GetAmount();
        string old = Describe(Sim.GetSortedRegularArtifacts()[0]);
        Reroll();
        string rolled = Describe(Sim.GetArtifactOnHand(1)!);
        player.Tap(Ui.panelArtifactsRerollWindow.rerollButton.gameButton);
        player.Pass(2f);
        Assert.True(Sim.mythstones.GetAmount() < mythstones);

        player.StayAway(TimeSpan.FromSeconds(1));
        Assert.Equal((mythstones, old), (Sim.mythstones.GetAmount(), Describe(Sim.GetSortedRegularArtifacts()[0])));
        Reroll();
        Assert.Equal(rolled, Describe(Sim.GetArtifactOnHand(1)!));

        player.Tap(Ui.panelArtifactsRerollWindow.rerollSelect);
        player.Pass(1.5f);
        mythstones = Sim.mythstones.GetAmount();
        player.StayAway(TimeSpan.FromSeconds(1));
        Assert.Equal((mythstones, rolled), (Sim.mythstones.GetAmount(), Describe(Sim.GetSortedRegularArtifacts()[0])));
        Faults.None(player.errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoTapsOnToHurryTheSceneHasChosenNothing(bool inNoTime)
    {
        Action<Vector2> tap = inNoTime ? player.Click : pixel => player.Tap(pixel);
        player.Tap(OpenFirst());
        Vector2 finger = Stage.ToPixel(Ui.panelArtifactsRerollWindow.rerollSelect.Node.Position);
        for (int i = 0; i < 20; i++)
        {
            tap(finger);
            player.Pass(0.05f);
        }
        Assert.Equal((UiState.ARTIFACTS_REROLL, false), (Ui.state, Ui.panelArtifactsRerollWindow.isAnimating));

        player.Pass(0.3f);
        tap(finger);
        player.Pass(1.5f);
        Assert.Equal(UiState.ARTIFACTS, Ui.state);
    }

    private void Reroll()
    {
        player.Tap(OpenFirst());
        player.Pass(2.5f);
    }

    /// <summary>Looks at the first artifact; the button tries it again.</summary>
    private GameButton OpenFirst()
    {
        player.Tap(Ui.tabBarButtons[ARTIFACTS].gameButton);
        player.Pass(1f);
        player.Tap(Ui.panelArtifactScroller.buttonArtifacts[0].gameButton);
        player.Pass(0.5f);
        return Ui.panelArtifactScroller.panelSelectedArtifact.buttonReroll.gameButton;
    }

    private static string Describe(Artifact artifact) => string.Join(", ", artifact.effects.Select(effect => $"{effect.GetStringSelf()} {effect.GetAmountString()}"));
}
