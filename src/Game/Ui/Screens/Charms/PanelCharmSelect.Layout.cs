using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelCharmSelect
{
    public PanelCharmSelect()
    {
        table = new Node("Table") { Anchor = Anchor.Fill };
        curtain = new Node("Curtain") { Anchor = Anchor.Fill, Children = { new Backdrop(), new Image("screens/rifts#rays") { Y = 29f, HitTarget = false } } };
        headerRect = new Image("screens/widgets#ribbon-title") { Size = new(0f, 84f), HitTarget = false, Clips = true };
        headerRect.Add(header = new Label("", TextStyles.Title with { FontSize = 40f }) { Size = new(470f, 56f), Y = 2f });
        selectButton = Placing.GreenButton(260f, 92f, 42f);
        selectButtonText = selectButton.text!;
        selectPlace = new Node("Select") { Children = { selectButton.Node } };
        table.Add(curtain, cardsParent = new Node("Cards"), headerRect, selectPlace);
        Node.Add(table);
    }
}
