using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The card of a trinket that was just won; it is as long as the list of what the trinket does.</summary>
public class LootPackTrinketCard : VhoBehaviour
{
    private const int MOST_EFFECTS = 3;
    private const float APART = 10f;
    private const float FIRST_Y = -55f;
    private const float HEIGHT_WITHOUT_EFFECTS = 525f;

    public List<LootPackTrinketCardAttribute> trinketAttributes = [];
    public Node attributeParent;
    public Label newTrinketLabel;

    /// <summary>Sits on the card itself.</summary>
    public LootPackTrinketCard(Node card)
    {
        card.Behaviours.Add(this);
        card.Add(
            attributeParent = new Node("Effects") { Anchor = Anchor.Top, Size = Vector2.Zero, Y = -366f },
            newTrinketLabel = new Label("", TextStyles.Title with { FontSize = 34f }) { Anchor = Anchor.Top, Size = new(370f, 46f), Y = -328f });
    }

    public override void Register() => AddToInits();

    public override void Init()
    {
        newTrinketLabel.Text = LM.Get("UI_NEW_TRINKET");
        for (int i = 0; i < MOST_EFFECTS; i++)
        {
            var attribute = new LootPackTrinketCardAttribute { Node = { Active = false } };
            attributeParent.Add(attribute.Node);
            trinketAttributes.Add(attribute);
        }
    }

    public void SetTrinkets(List<TrinketEffect> effects)
    {
        float total = APART * (effects.Count - 1);
        float y = FIRST_Y;
        for (int i = 0; i < trinketAttributes.Count; i++)
        {
            LootPackTrinketCardAttribute row = trinketAttributes[i];
            row.Node.Active = i < effects.Count;
            if (!row.Node.Active)
                continue;
            row.label.Text = Wuxe.OnCream(effects[i].GetDesc(false, 0));
            row.Node.Height = row.label.PreferredHeight + 20f;
            row.Node.Y = y - APART * i;
            total += row.Node.Height;
            y -= row.Node.Height;
        }
        Node.Height = total + HEIGHT_WITHOUT_EFFECTS;
    }
}
