using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelRunningCharms
{
    private const float HEAD = 118f;
    private const float EFFECTS_APART = 88f;

    public PanelRunningCharms()
    {
        scrollView = new ScrollView { Anchor = Anchor.Fill, OffsetMin = Vector2.Zero, OffsetMax = new(0f, -HEAD) };
        scrollView.Behaviours.Add(new VhoScrollView());
        charmCardsParent = new Node("Cards") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f) };
        charmCardsParent.Behaviours.Add(sizeFitter = new ChildrenContentSizeFitter());
        scrollView.Content = charmCardsParent;
        Node.Add(scrollView, LayOutNothing(), LayOutRules());
    }

    private Image LayOutRules()
    {
        var ground = new Image("screens/rifts#ground") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Y = -14f, Size = new(788f, 112f) };
        riftEffectsParent = new Node("Effects") { Size = new(270f, 92f), Scale = new(0.82f), Pivot = new(1f, 0.5f), Layout = new Row { Align = Align.Right, Spacing = EFFECTS_APART / 0.82f - 92f } };
        buttonRiftEffectsInfo = Placing.InfoButton();
        ground.Add(
            riftName = new Label("", TextStyles.Name with { FontSize = 30f, Color = Palette.WoodText }) { Size = new(420f, 44f), Align = Align.Left }.FromTop(234f, 56f),
            riftEffectsParent.FromTop(700f, 55f),
            buttonRiftEffectsInfo.Node.FromTop(748f, 55f));
        return ground;
    }

    // An empty plate under its lid.
    private Node LayOutNothing()
    {
        noCharmParent = new Node("NoCharm") { Anchor = Anchor.Fill, OffsetMin = Vector2.Zero, OffsetMax = new(0f, -HEAD) };
        var paper = new Image("screens/widgets#panel-paper") { Size = new(632f, 120f), Y = -166f, HitTarget = false };
        paper.Add(noCharmWarning = new Label("", TextStyles.Sentence with { FontSize = 27f }) { Size = new(580f, 80f), Wraps = true, Y = 4f });
        Image saucer = Placing.Decor("screens/rifts#saucer");
        saucer.Y = -33f;
        noCharmParent.Add(saucer, new LiftedLid(), paper);
        return noCharmParent;
    }
}
