using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A page of the hub: an open book below the beam, with the way back unless it is the first. It covers everything behind it.</summary>
public class HubPage : Node
{
    private const float BEYOND = 120f;

    /// <summary>The table shows below the book as far as <paramref name="below"/> says.</summary>
    public HubPage(float below = 30f, bool hasWayBack = true)
    {
        Anchor = Anchor.Fill;
        Add(
            new Image(Drawn.Boards(900f, 1900f, 14, Palette.BeamBoards)) { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Y = BEYOND },
            Book = new Image("screens/mode#book") { Anchor = Anchor.Fill, OffsetMin = new(8f, below), OffsetMax = new(-8f, -92f), HitTarget = false },
            UiManager.Beam(),
            Title = new Label("", TextStyles.OnWood) { Size = new(560f, 46f), Align = Align.Left }.FromTop(376f, 42f));
        if (hasWayBack)
            Add(BackButton.Node.FromTop(50f, 42f));
    }

    /// <summary>Holds the page's contents; its upper edge lies 92 below that of the screen.</summary>
    public Image Book { get; }

    public GameButton BackButton { get; } = new("screens/widgets#button-back");

    /// <summary>Beside the way back.</summary>
    public Label Title { get; }
}
