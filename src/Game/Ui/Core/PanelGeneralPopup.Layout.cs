using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelGeneralPopup
{
    public PanelGeneralPopup()
    {
        var frame = new PopupFrame(700f, HEIGHT, 460f, closes: false);
        textHeader = frame.Title;
        frame.Add(
            textBody = new Label("", TextStyles.Sentence with { FontSize = 29f }) { At = new(0f, 52f), Size = new(590f, 180f), Wraps = true },
            (buttonYes = new GameButton(Drawn.Button(Palette.Buy), 270f, 104f, TextStyles.Price with { FontSize = 31f, Outline = Palette.Outline(Palette.Buy) }) { Node = { Anchor = Anchor.Bottom, At = new(150f, 116f) } }).Node,
            (buttonYesCurrency = new ButtonUpgradeAnim(270f, 112f) { iconUpType = ButtonUpgradeAnim.IconType.CREDITS, Node = { Anchor = Anchor.Bottom, At = new(150f, 116f), Active = false } }).Node,
            (buttonNo = new GameButton(Drawn.Button(Palette.Tile), 270f, 104f, TextStyles.Value with { FontSize = 31f }) { Node = { Anchor = Anchor.Bottom, At = new(-150f, 116f) } }).Node);
        frame.Add((cloudScene = new CloudScene()).Node, (trashScene = new TrashScene()).Node);
        Node.Add(new Backdrop(), rectPopup = frame);
        holdBar = LayOutHoldBar();
    }

    private Node LayOutHoldBar()
    {
        var holder = new Node("HoldBar");
        var trough = new Image("screens/widgets#panel-slate") { At = new(0f, -235f), Size = new(592f, 78f), HitTarget = false };
        trough.Add(
            imageBarFill = new Image(Drawn.Button(Palette.Close)) { Size = new(566f, 54f), Fill = Fill.FromLeft, FillAmount = 0f, HitTarget = false },
            textBar = new Label("", TextStyles.Bar with { FontSize = 28f }) { Size = new(500f, 40f) });
        imageBarFill.Add(imageBarHead = new Image(Drawn.Spark(Color.White)) { Anchor = Anchor.Left, HitTarget = false, Active = false });
        imageBarHead.Add(new Image("screens/house#flame") { Y = 26f, HitTarget = false });
        holder.Add(trough);
        return holder;
    }
}
