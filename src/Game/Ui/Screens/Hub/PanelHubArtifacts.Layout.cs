using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelHubArtifacts
{
    /// <summary>The height of the upper beam. The list begins below the second one, and hangs behind both.</summary>
    private const float BEAM = 93f;

    public PanelHubArtifacts()
    {
        // The wall covers the hub, up to the edges of the highest screen.
        var wall = new Image(Drawn.Wall(Palette.ArtifactsWall)) { Size = new(820f, 1640f), Stretches = true };
        var head = new Image("screens/widgets#header-menu") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Y = -BEAM, HitTarget = false };
        buttonBack = new GameButton("screens/widgets#button-back");
        head.Add(
            new Image("screens/widgets#ribbon-title") { HitTarget = false, Y = -4f },
            header = new Label("", TextStyles.Title with { FontSize = 38f }) { Y = 1f, Size = new(340f, 50f) },
            buttonBack.Node.FromTop(48f, 40f));
        menuShowCurrencyCredits = new MenuShowCurrency(isLarge: true);
        menuShowCurrencyMythstone = new MenuShowCurrency(isLarge: true);
        Node.Add(wall, head, UiManager.Beam(), menuShowCurrencyCredits.Node.FromTop(140f, 42f), menuShowCurrencyMythstone.Node.FromTop(444f, 42f));
    }
}
