using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class TrinketPackPopup
{
    private const float MIDDLE = 340f, BUTTONS_Y = 683f;

    private Node tongs;

    public TrinketPackPopup()
    {
        closeBgButton = Placing.Outside();
        var frame = new PopupFrame(2f * MIDDLE, 850f, 400f) { Y = 54f };
        closeCrossButton = frame.CloseButton!;
        header = frame.Title;
        Image stage = Placing.Decor("screens/wardrobe#trinket-stage").FromTop(MIDDLE, 291f);
        stage.Add(LayOutBox());
        openButton = Placing.GreenButton(340f, 126f, 40f);
        buyWithGemButton = new ButtonUpgradeAnim(252f, 130f, 42f, 30f) { iconUpType = ButtonUpgradeAnim.IconType.CREDITS };
        buyWithAeonButton = new ButtonUpgradeAnim(252f, 130f, 42f, 30f) { iconUpType = ButtonUpgradeAnim.IconType.AEONS };
        Node buttons = new Node("Buttons") { Size = Vector2.Zero }.FromTop(MIDDLE, BUTTONS_Y);
        buyWithGemButton.Node.X = 162f;
        buttons.Add(buyWithGemButton.Node, buyWithAeonButton.Node, openButton.Node, orLabel = new Label("", TextStyles.Caption with { FontSize = 27f }) { Size = new(64f, 40f) });
        Image stock = new Image(Drawn.Round(Palette.Close, 45f)) { HitTarget = false }.FromTop(482f, 390f);
        stock.Add(stockCountLabel = new Label("", TextStyles.Price with { FontSize = 34f, Outline = Palette.Outline(Palette.Close) }) { Size = new(76f, 44f) });
        frame.Add(
            stage,
            stock,
            description = new Label("", TextStyles.Sentence with { FontSize = 29f, Weight = FontWeight.Bold }) { Size = new(580f, 44f) }.FromTop(MIDDLE, 570f),
            buttons);
        Node.Add(new Backdrop(), closeBgButton.Node, frame);
    }

    private Node LayOutBox()
    {
        const float RIM = 318f;
        var room = new Node("Room") { Anchor = Anchor.Fill, Clips = true };
        Node contents = new Node("Contents") { Size = new(592f, RIM), Clips = true }.FromTop(296f, RIM / 2f);
        contents.Add(
            Sample(0.73f, 8f, new TrinketUpgradeReqStage(), new TrinketEffectSpree(), new TrinketEffectStun()).FromTop(214f, 290f),
            Sample(0.73f, 0f, new TrinketUpgradeReqKill(), new TrinketEffectCritCrit()).FromTop(296f, 316f),
            Sample(0.73f, -12f, new TrinketUpgradeReqCastSpell(), new TrinketEffectReviveHalf(), new TrinketEffectRegeneration()).FromTop(372f, 292f));
        tongs = new Node("Tongs") { Size = Vector2.Zero }.FromTop(296f, -46f);
        tongs.Add(
            Sample(0.92f, 0f, new TrinketUpgradeReqEpicBoss(), new TrinketEffectDamageHealthGlobal(), new TrinketEffectPickPocket(), new TrinketEffectProsper()).FromTop(0f, 232f),
            new Image("screens/wardrobe#tongs") { Scale = new(0.6f), HitTarget = false }.PivotFromTop(0f, 180f));
        room.Add(new Image("effects/interface#chest-open-trinket") { Scale = new(1.24f), HitTarget = false }.PivotFromTop(296f, 390f), contents, tongs);
        return room;
    }

    // Always the same ones: what the player gets is drawn when he opens the box.
    private static Node Sample(float scale, float rotation, TrinketUpgradeReq quest, params List<TrinketEffect> effects)
    {
        var trinket = new TrinketUi { Node = { Scale = new(scale), Rotation = rotation } };
        trinket.Init(new Trinket(effects, quest));
        return trinket.Node;
    }
}
