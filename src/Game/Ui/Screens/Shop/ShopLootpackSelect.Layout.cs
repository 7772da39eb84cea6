using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class ShopLootpackSelect
{
    // One for each kind of loot.
    private const int ROWS = 7;

    public ShopLootpackSelect()
    {
        buttonClose = Placing.Outside();
        var frame = new PopupFrame(680f, HEIGHT, 400f);
        popupRect = frame;
        buttonCloseCross = frame.CloseButton!;
        textBanner = frame.Title;
        Image stage = Placing.Decor("screens/shop#pack-stage").FromTop(340f, 215f);
        spineChest = new ChestSpine { Node = { Scale = new(0.8f) } };
        Node place = new Node("Chest") { Size = Vector2.Zero, Scale = new(1.5f) }.FromTop(296f, 204f);
        place.Add(spineChest.Node);
        stage.Add(place);
        buttonOpenPack = new ButtonUpgradeAnim(340f, 118f, 42f, 30f);
        buttonOpenPack.Node.Anchor = Anchor.Bottom;
        buttonOpenPack.Node.Y = 124f;
        frame.Add(stage, buttonOpenPack.Node);
        for (int i = 0; i < ROWS; i++)
        {
            panelLootItems.Add(new PanelLootItem(isBig: false));
            frame.Add(panelLootItems[i].Node);
        }
        Node.Add(new Backdrop(), buttonClose.Node, frame);
    }
}
