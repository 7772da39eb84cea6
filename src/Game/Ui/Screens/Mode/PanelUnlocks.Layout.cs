using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelUnlocks
{
    public PanelUnlocks()
    {
        unlockWidgetsParent = Node;
        buttonHideCollectedUnlocks = new GameButton(Drawn.Button(Palette.Tile), 170f, 54f, TextStyles.Tab with { FontSize = 25f });
        buttonHideCollectedUnlocks.text!.OffsetMin = new Vector2(10f, 8f);
        barHideCollected = new Image("screens/widgets#panel-wood") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), At = new(0f, -12f), Size = new(788f, 72f), HitTarget = false };
        barHideCollected.Add(
            textHideCollected = new Label("", TextStyles.OnWood with { FontSize = 28f }) { Size = new(540f, 42f), Align = Align.Left }.FromTop(300f, 34f),
            buttonHideCollectedUnlocks.Node.FromTop(690f, 34f));
        Node.Add(barHideCollected);
    }
}
