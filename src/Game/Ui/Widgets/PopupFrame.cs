using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The house's popup: a wooden frame around paper, a ribbon with the title over its upper edge, and a cross to close it.</summary>
public class PopupFrame : Image
{
    public PopupFrame(float width, float height, float ribbonWidth = 420f, bool closes = true) : base("screens/widgets#panel-popup")
    {
        Size = new Vector2(width, height);
        Add(
            Ribbon = new Image("screens/widgets#ribbon-title") { Anchor = Anchor.Top, At = new(0f, -5f), Size = new(ribbonWidth + 92f, 84f), HitTarget = false },
            Title = new Label("", TextStyles.Title) { Anchor = Anchor.Top, At = new(0f, 0f), Size = new(ribbonWidth - 20f, 46f) });
        if (closes)
            Add((CloseButton = new GameButton("screens/widgets#button-close") { Node = { Anchor = Anchor.TopRight, At = new(-22f, -18f) } }).Node);
    }

    public Image Ribbon { get; }

    public Label Title { get; }

    public GameButton? CloseButton { get; }
}
