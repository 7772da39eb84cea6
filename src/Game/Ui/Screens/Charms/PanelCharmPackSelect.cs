using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>What is in a charm pack, and the button that opens or buys one.</summary>
public class PanelCharmPackSelect : VhoBehaviour
{
    private const float WIDTH = 680f;
    private const float HEIGHT = 816f;
    private const float MIDDLE = WIDTH / 2f;
    private const float ROW = 444f;
    private const float ROWS_APART = 92f;
    private const float BUTTON = 701f;

    // Three cards fanned out, as shares of the row's or the pack's size.
    private static readonly (Vector2 At, float Turn, float Scale)[] fan = [(new(-58f, 48f), 11f, 0.78f), (new(58f, 48f), -11f, 0.78f), (new(0f, 66f), 0f, 0.84f)];

    public Label textHeader, textOneCharm, textCopyCount;
    public ButtonUpgradeAnim buttonBuy;
    public GameButton buttonOpen, buttonClose, buttonCloseCross;

    public PanelCharmPackSelect()
    {
        buttonClose = Placing.Outside();
        var frame = new PopupFrame(WIDTH, HEIGHT, 400f) { Y = 31f };
        (textHeader, buttonCloseCross) = (frame.Title, frame.CloseButton!);
        Image stage = Placing.Decor("screens/shop#pack-stage").FromTop(MIDDLE, 215f);
        Node pack = new Node("Pack") { Scale = new(0.92f) }.FromTop(296f, 190f);
        pack.Add(Placing.Decor("screens/rifts#pack-back"));
        AddCards(pack, 1f);
        pack.Add(Placing.Decor("screens/rifts#pack-purple"));
        stage.Add(pack);
        Node one = Icon(), three = Icon();
        one.Add(new Image(UiData.inst.spriteCharmBack) { Scale = new(0.26f), HitTarget = false });
        AddCards(three, 0.25f);
        three.Y -= 14f;
        buttonBuy = new ButtonUpgradeAnim(346f, 118f, 42f, 30f);
        buttonOpen = Placing.GreenButton(346f, 118f, 42f);
        frame.Add(
            stage, LayOutRow(one, out textOneCharm).FromTop(MIDDLE, ROW), LayOutRow(three, out textCopyCount).FromTop(MIDDLE, ROW + ROWS_APART),
            buttonBuy.Node.FromTop(MIDDLE, BUTTON), buttonOpen.Node.FromTop(MIDDLE, BUTTON));
        Node.Add(new Backdrop(), buttonClose.Node, frame);
    }

    public void InitStrings()
    {
        const int LEAST_COPIES = 15;
        textHeader.Text = LM.Get("CHARM_PACK");
        textOneCharm.Text = LM.Get("CHARM_PACK_DESC_1");
        textCopyCount.Text = string.Format(LM.Get("CHARM_PACK_DESC_2"), LEAST_COPIES);
        buttonBuy.textDown.Text = LM.Get("UI_BUY");
        buttonOpen.text!.Text = LM.Get("UI_MERCHANT_SELECT_BUY");
    }

    private static Node Icon() => new Node("Icon").FromTop(48f, 39f);

    private static void AddCards(Node parent, float size)
    {
        foreach ((Vector2 at, float turn, float scale) in fan)
            parent.Add(new Image(UiData.inst.spriteCharmBack) { At = at * size, Rotation = turn, Scale = new(scale * size), HitTarget = false });
    }

    private static Image LayOutRow(Node icon, out Label text)
    {
        var row = new Image("screens/widgets#panel-inset") { Size = new(544f, 78f), HitTarget = false };
        row.Add(icon, text = new Label("", TextStyles.Sentence with { FontSize = 27f, Weight = Engine.Drawing.FontWeight.Bold }) { Anchor = Anchor.Fill, OffsetMin = new(92f, 4f), OffsetMax = new(-14f, 0f), Align = Align.Left });
        return row;
    }
}
