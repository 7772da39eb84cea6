using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The head of a hub's page that looks like one of the run's tabs: a second beam with the title. The way back is where every page of the hub has it.</summary>
public class HubHead : Node
{
    /// <summary>The height of the upper beam. The page begins below the second one.</summary>
    private const float BEAM = 93f;

    /// <summary>Where the first counter stands beside the way back.</summary>
    public const float COUNTER = 236f;

    public HubHead()
    {
        Anchor = Anchor.Fill;
        var lower = new Image("screens/widgets#header-menu") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Y = -BEAM, HitTarget = false };
        lower.Add(new Image("screens/widgets#ribbon-title") { HitTarget = false, Y = -4f }, Title);
        Add(lower, UiManager.Beam(), BackButton.Node.FromTop(50f, 42f));
    }

    public Label Title { get; } = new("", TextStyles.Title with { FontSize = 38f }) { Y = 1f, Size = new(340f, 50f) };

    public GameButton BackButton { get; } = new("screens/widgets#button-back");

    /// <summary>Covers the hub, up to the edges of the highest screen.</summary>
    public static Image Wall(Color color) => new(Drawn.Wall(color)) { Size = new(820f, 1640f), Stretches = true };
}
