/*
 * Builds the plate, the fan of cards, the ring of time, the lid and the count. All four cards are
 * made here once; SetCarPositions and DoActivity later place them and show only the first
 * cardCount.
 */
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class CharmSelectWidget
{
    private const int MOST_CARDS = 4;

    // The cards turn about a point near their lower edge, which lies as far below the plate's middle.
    private const float CARD_PIVOT = 38f;

    public CharmSelectWidget()
    {
        Node.Size = new Vector2(170f, 170f);
        Image plate = new("screens/rifts#fan-plate");
        fan = new Node("Fan");
        // Lowered as far as the pivot of each card, so an upright card at the joint's origin is
        // centred on the fan.
        var joint = new Node("Joint") { Y = -CARD_PIVOT };
        fan.Add(joint);
        cards = new Image[MOST_CARDS];
        for (int i = 0; i < cards.Length; i++)
        {
            cards[i] = Placing.Decor("screens/rifts#fan-card");
            // Turns the distance into a share of the height: a card 100 high would get 0.5 - 0.38
            // = 0.12.
            cards[i].Pivot = new Vector2(0.5f, 0.5f - CARD_PIVOT / cards[i].Height);
            joint.Add(cards[i]);
        }
        disabledForeground = new Image("screens/rifts#fan-lid") { Scale = new(0.86f), Y = 11f, HitTarget = false };
        var count = new Image("screens/hud#plate-percent") { Y = -103f, HitTarget = false };
        var text = new Label("", TextStyles.Value) { Size = new(84f, 36f), Y = 3f };
        count.Add(text);
        Node.Add(
            glow = Placing.Decor("screens/rifts#fan-glow"), plate,
            fill = new Image("screens/rifts#fan-time") { Fill = Fill.Clockwise, HitTarget = false },
            fan, disabledForeground, count);
        // The button must hold the count's label, since DoAddAnimation takes it from there.
        Node.Behaviours.Add(button = new GameButton { raycastTarget = plate, text = text, allowColorChangeInteractable = false });
    }
}
