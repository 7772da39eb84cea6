using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelHubCharms
{
    private const float BEAM = 93f;
    private const float BEAMS = 200f;
    private const float BEYOND = 120f;
    private const float PEGS_APART = 104f;

    private static readonly Vector2 bonusSize = new(248f, 52f);

    public PanelHubCharms()
    {
        // It ends behind the beams, so that it does not cover them when a lesson lifts it.
        mainBackground = Wall(20f - BEAMS);
        // The cards pass behind the beams instead of ending at an edge.
        scrollRect = new ScrollView { Anchor = Anchor.Fill, OffsetMin = new(5f, 0f), OffsetMax = new(0f, -BEAMS), Clips = false };
        scrollRect.Behaviours.Add(new VhoScrollView());
        scrollRect.Content = new Node("Collection") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f), Children = { (lines = new Node("Lines") { Anchor = Anchor.FillTop }) } };
        backButton = new GameButton("screens/widgets#button-back");
        Image beam = UiManager.Beam();
        beam.Add(header = new Label("", TextStyles.OnWood) { Size = new(420f, 46f) }.FromTop(410f, 42f), backButton.Node.FromTop(50f, 42f));
        Node.Add(mainBackground, scrollRect, LayOutHint(), LayOutBonuses(), beam);
    }

    private static Image Wall(float top) =>
        new(Drawn.Wall(Palette.CharmsWall)) { Anchor = Anchor.Fill, OffsetMin = new(0f, -BEYOND), OffsetMax = new(0f, top), Stretches = true };

    private Node LayOutBonuses()
    {
        bonusTabParent = new Image("screens/widgets#header-menu") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Y = -BEAM, HitTarget = false };
        bonusDamage = new UniversalBonusUnitWidget("screens/widgets#panel-purse", bonusSize);
        bonusHealth = new UniversalBonusUnitWidget("screens/widgets#panel-purse", bonusSize);
        bonusGold = new UniversalBonusUnitWidget("screens/widgets#panel-purse", bonusSize);
        bonusTabParent.Add(bonusDamage.Node.FromTop(148f, 41f), bonusHealth.Node.FromTop(410f, 41f), bonusGold.Node.FromTop(672f, 41f));
        return bonusTabParent;
    }

    // The basket is full already, of somebody else.
    private Node LayOutHint()
    {
        noCharmsParent = new Node("NoCharms") { Anchor = Anchor.Fill, Active = false, Children = { Wall(BEYOND) } };
        var board = new Image("screens/widgets#panel-wood") { Size = new(632f, 106f), HitTarget = false };
        board.Add(noCharmsHint = new Label("", TextStyles.OnWood with { FontSize = 30f }) { Size = new(580f, 70f), Wraps = true, Y = 2f });
        foreach (float y in (float[])[276f, 1176f])
        {
            noCharmsParent.Add(Line().FromTop(410f, y));
            foreach (float x in (float[])[120f, 288f, 510f, 680f])
                noCharmsParent.Add(Placing.Decor("screens/rifts#peg").FromTop(x, y + 6f));
        }
        noCharmsParent.Add(
            new BlinkingCat { Scale = new(1.5f) }.FromTop(410f, 599f),
            Placing.Decor("screens/rifts#basket").FromTop(410f, 770f),
            Placing.Decor("screens/rifts#cat-paw").FromTop(330f, 676f),
            Placing.Decor("screens/rifts#cat-paw").FromTop(490f, 676f),
            board.FromTop(410f, 973f));
        return noCharmsParent;
    }

    private static Image Line() => Placing.Decor("screens/rifts#line");

    private void HangLines(int rows)
    {
        while (lines.ChildCount < rows)
            lines.Add(Line().FromTop(405f, 14f + lines.ChildCount * ROW));
    }

    private static CharmCard MakeHangingCard()
    {
        var card = new CharmCard(hasButton: true);
        UiManager.HandleInstantiate(card.button!.Node);
        for (int side = -1; side <= 1; side += 2)
        {
            Image peg = Placing.Decor("screens/rifts#peg");
            peg.At = new Vector2(side * PEGS_APART / 2f, CharmCard.HEIGHT / 2f - 6f);
            peg.Rotation = side * 3f;
            card.Node.Add(peg);
        }
        return card;
    }
}
