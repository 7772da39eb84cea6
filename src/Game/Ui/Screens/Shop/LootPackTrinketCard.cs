using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The card of a trinket that was just won.</summary>
public partial class LootPackTrinketCard : VhoBehaviour
{
    public List<LootPackTrinketCardAttribute> trinketAttributes = [];
    public Node attributeParent;
    public Label newTrinketLabel;

    public void SetTrinkets(List<TrinketEffect> effects) { }
}
