using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelChallengeLose
{
    private const float MIDDLE = ResultScroll.PAPER_WIDTH / 2f;
    private const float BAR_WIDTH = 640f;
    private const float BAR_HEIGHT = 52f;

    // Without the cat's advice, the rest stands in the middle of the paper.
    private const float MIDDLE_WITHOUT_HINT = -42f;

    private readonly ResultScroll scroll;
    private readonly Node result = new("Result") { Anchor = Anchor.Fill };

    public PanelChallengeLose()
    {
        scroll = new ResultScroll(endHeight, paperRollEndWidth, Color.FromHex("9AA8FF").WithAlpha(0.08f), Color.FromHex("FF7A5A"));
        (canvasGroup, popupRectTransform, paperScrollRectTrasform, textTitle) = (scroll.backdrop, scroll.scroll, scroll.pin, scroll.title);
        leftTorch = new Image("screens/widgets#rift-torch") { At = new(-346f, 60f), Rotation = 9f, HitTarget = false };
        rightTorch = new Image("screens/widgets#rift-torch") { At = new(346f, 60f), Rotation = -9f, HitTarget = false };
        leftSkullRectTransform = new Image("screens/hub#skull-pop") { At = new(-232f, 62f), Rotation = 12f, HitTarget = false };
        rightSkullRectTransform = new Image("screens/hub#skull-pop") { At = new(232f, 62f), Rotation = -12f, HitTarget = false };
        midSkullRectTransform = new Image("screens/hub#skull-pop") { At = new(0f, 74f), Scale = new(1.4f), HitTarget = false };
        // It comes to rest where the skull does, and is lower.
        midStone = new Node("Stone") { Children = { new Image("screens/widgets#rift-stone") { Y = 36f, Scale = new(1.2f), HitTarget = false } } };
        scroll.AddBehind("Skulls", leftTorch, rightTorch, leftSkullRectTransform, rightSkullRectTransform, midSkullRectTransform, midStone);
        result.Add(
            Placing.Decor("screens/hub#flop").FromTop(MIDDLE, 348f),
            LayOutBar().FromTop(MIDDLE, 574f),
            textProgress = new Label("", TextStyles.Title with { FontSize = 42f }) { Size = new(690f, 54f) }.FromTop(MIDDLE, 642f));
        scroll.content.Add(
            result,
            // Nobody has to wait for the next attempt.
            textTimeToTryAgain = new Label("", TextStyles.Caption) { Active = false },
            LayOutHint().FromTop(MIDDLE, 738f));
        button = scroll.AddButton();
        Node.Add(canvasGroup, popupRectTransform);
    }

    private Node LayOutBar()
    {
        var trough = new Bar(Palette.TimeBar) { Size = new(BAR_WIDTH, BAR_HEIGHT) };
        var full = new Bar(Palette.TimeBar) { Anchor = Anchor.Left, Pivot = new(0f, 0.5f), Size = trough.Size, Value = 1f };
        fillMask = new Node("Done") { Anchor = Anchor.Fill, Clips = true, Children = { full } };
        trough.Add(fillMask);
        return trough;
    }

    private Node LayOutHint()
    {
        riftLostHintParent = new Image("screens/widgets#panel-inset") { Size = new(690f, 104f), HitTarget = false };
        riftLostHintParent.Add(
            new Image("screens/mode#cat") { Scale = new(0.7f), HitTarget = false }.FromTop(62f, 46f),
            riftLostHint = new Label("", TextStyles.Sentence with { FontSize = 28f }) { Size = new(548f, 88f), Wraps = true, Align = Align.Left }.FromTop(398f, 53f));
        return riftLostHintParent;
    }
}
