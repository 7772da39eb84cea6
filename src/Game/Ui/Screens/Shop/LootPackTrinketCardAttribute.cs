using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One effect of a trinket that was just won.</summary>
public class LootPackTrinketCardAttribute : VhoBehaviour
{
    private const float WIDTH = 372f;

    public Label label;

    public LootPackTrinketCardAttribute()
    {
        Node.Anchor = Anchor.Top;
        Node.Pivot = new Vector2(0.5f, 1f);
        Node.Size = new Vector2(WIDTH, 80f);
        Node.Add(label = new Label("", TextStyles.Sentence with { FontSize = 26f }) { Anchor = Anchor.Fill, Wraps = true });
    }
}
