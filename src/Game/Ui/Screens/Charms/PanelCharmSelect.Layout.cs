using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelCharmSelect
{
    public PanelCharmSelect()
    {
        table = new Node("Table") { Anchor = Anchor.Fill };
        rays = new Rays(Color.FromHex("6A4AC0").WithAlpha(0.16f)) { Y = 29f };
        curtain = new Node("Curtain") { Anchor = Anchor.Fill, Children = { new Backdrop(), rays } };
        headerRect = new Image("screens/widgets#ribbon-title") { Size = new(0f, 84f), HitTarget = false, Clips = true };
        headerRect.Add(header = new Label("", TextStyles.Title with { FontSize = 40f }) { Size = new(470f, 56f), Y = 2f });
        selectButton = Placing.GreenButton(260f, 92f, 42f);
        selectButtonText = selectButton.text!;
        selectPlace = new Node("Select") { Children = { selectButton.Node } };
        table.Add(curtain, cardsParent = new Node("Cards"), headerRect, selectPlace);
        Node.Add(table);
    }
}
