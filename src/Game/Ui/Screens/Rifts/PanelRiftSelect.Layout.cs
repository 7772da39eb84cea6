using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelRiftSelect
{
    private const string RIFTS = "screens/rifts#";
    private const float WIDTH = 784f;
    private const float HEIGHT = 1304f;
    private const float MIDDLE = WIDTH / 2f;
    private const float BUTTONS = -534f;

    private readonly Image bonusesPaper, halo, pan, panFront;

    public PanelRiftSelect()
    {
        var frame = new PopupFrame(WIDTH, HEIGHT, 400f) { Y = -9f };
        (headerText, buttonClose) = (frame.Title, frame.CloseButton!);
        mainCanvasGroup = new Node("List") { Anchor = Anchor.Fill };
        buttonSelect = Placing.GreenButton(SELECT_WIDTH, 108f, 42f);
        buttonSelect.Node.Y = BUTTONS;
        mainCanvasGroup.Add(LayOutList(), LayOutDust(), buttonSelect.Node);
        halo = Placing.Decor(RIFTS + "halo");
        pan = Hidden("pan");
        panFront = Hidden("pan-front");
        bonusesPaper = new Image("screens/widgets#panel-paper") { Size = new(636f, 274f), HitTarget = false };
        discoverCanvasGroup = new Node("Discovery") { Anchor = Anchor.Fill, Active = false, Alpha = 0f };
        discoverCanvasGroup.Add(Placing.Decor(RIFTS + "sealed-stage").FromTop(MIDDLE, 586f), LayOutBook(), LayOutGains());
        buttonDiscover = Placing.PalingButton(Palette.LevelUp, SHARED_WIDTH, 108f, 42f);
        buttonDiscover.Node.Y = BUTTONS;
        frame.Add(mainCanvasGroup, discoverCanvasGroup, buttonDiscover.Node);
        Node.Add(new Backdrop(), frame);
    }

    private Image LayOutList()
    {
        Image ground = new Image(RIFTS + "ground") { Size = new(720f, 890f), HitTarget = false }.FromTop(MIDDLE, 501f);
        scrollRect = new ScrollView { Anchor = Anchor.Fill, OffsetMin = new(4f, 4f), OffsetMax = new(-4f, -4f) };
        scrollRect.Behaviours.Add(new VhoScrollView());
        scrollRect.Content = scrollContent = new Node("Rifts") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f) };
        for (int slot = 0; slot < ROWS; slot++)
        {
            var row = new RiftOptionWidget { riftIndex = slot, onClicked = Button_OnClickedRiftSelected, Node = { Anchor = Anchor.Top, Pivot = new(0.5f, 1f) } };
            riftOptionWidgets.Add(row);
            scrollContent.Add(row.Node);
        }
        ground.Add(scrollRect);
        return ground;
    }

    private Image LayOutDust()
    {
        const float SLIDER = 378f;
        var board = new Image("screens/widgets#panel-wood") { Size = new(720f, 146f), HitTarget = false };
        aeonDustMissionParent = board.FromTop(MIDDLE, 1035f);
        var preview = new Bar(Color.FromHex("C9CCFF")) { Size = new(SLIDER, RiftQuestSlider.HEIGHT) };
        referenceSlider = new Scaler(preview);
        riftScoreProgresBar = new RiftQuestSlider(SLIDER, hasTrough: false);
        riftScoreProgresBar.SetLockState(false);
        Node aeons = riftScoreProgresBar.aeonIcon;
        aeons.At = new Vector2(74f, 23f);
        riftScoreProgresBar.aeonIconGlow = new Image(RIFTS + "running-lit") { Anchor = aeons.Anchor, At = aeons.At, Scale = new(0.85f), HitTarget = false, Active = false };
        riftScoreProgresBar.Node.Add(riftScoreProgresBar.aeonIconGlow);
        riftScoreProgresBar.aeonIconGlow.ToBack();
        var purse = new Image("screens/widgets#panel-purse") { Size = new(208f, 54f), HitTarget = false };
        purse.Add(rewardText = new Label("", TextStyles.Value with { FontSize = 34f }) { Size = new(130f, 44f), At = new(30f, 2f) });
        board.Add(
            purse.FromTop(595f, 45f),
            preview.FromTop(263f, 66f),
            riftScoreProgresBar.Node.FromTop(263f, 66f),
            remainingPointsToNextReardHint = new Label("", TextStyles.OnWood with { FontSize = 23f }) { Size = new(140f, 34f), Align = Align.Right }.FromTop(557f, 102f),
            rewardBonusText = new Label("", TextStyles.OnWood with { FontSize = 27f }) { Size = new(66f, 38f), Align = Align.Left }.FromTop(671f, 102f));
        return board;
    }

    // From back to front: its light, the pan, high flames, book, low flames, and the pan's near edge.
    private Node LayOutBook()
    {
        Node place = new Node("Pan").FromTop(MIDDLE, 586f);
        bookRect = new Image(RIFTS + "book-sealed") { Scale = new(1.12f), Rotation = -4f, HitTarget = false };
        fireAnimation1 = Flames(104f, 16f, 1.42f, 11f);
        fireAnimation2 = Flames(128f, -16f, 0.62f, 5f);
        place.Add(halo, pan, fireAnimation1, bookRect, fireAnimation2, panFront);
        return place;
    }

    private static Node Flames(float x, float y, float scale, float turn)
    {
        var pair = new Node("Flames") { Y = -128f, Active = false };
        for (int side = -1; side <= 1; side += 2)
            pair.Add(new Flame(scale, turn, side) { At = new(side * x, y) });
        return pair;
    }

    private static Image Hidden(string part) => new(RIFTS + part) { Pivot = new(214f / 560f, 1f - 36f / 102f), Y = -152f, Scale = new(0.98f), Alpha = 0f, HitTarget = false };

    private Node LayOutGains()
    {
        var texts = new Node("Texts") { Anchor = Anchor.Fill };
        warningCanvasGroup = new Image("screens/widgets#panel-paper") { Size = new(636f, 98f), HitTarget = false }.FromTop(MIDDLE, 707f);
        warningCanvasGroup.Add(
            new Image("icons/interface#dustSprite") { Size = new(94f, 94f), HitTarget = false }.FromTop(57f, 44f),
            riftDiscoverCost = new Label("", TextStyles.Sentence with { FontSize = 27f, Weight = FontWeight.Bold }) { Size = new(480f, 76f), Wraps = true }.FromTop(364f, 44f));
        bonusesPaper.Add(riftDiscoverBonuses = new Label("", TextStyles.Sentence with { FontSize = 28f, Weight = FontWeight.Bold }) { Size = new(530f, 220f), Align = Align.Left, LineSpacing = 1.6f, Y = 4f, X = 4f });
        texts.Add(
            riftDiscover = new Label("", TextStyles.OnWood with { FontSize = 38f, Outline = Color.FromHex("2A1B62") }) { Size = new(660f, 56f) }.FromTop(MIDDLE, 610f),
            warningCanvasGroup, bonusesPaper.FromTop(MIDDLE, 911f));
        return texts;
    }
}
