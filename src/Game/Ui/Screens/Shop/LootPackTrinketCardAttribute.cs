using Engine.Widgets;

namespace Ui;

/// <summary>One effect of a trinket that was just won.</summary>
public partial class LootPackTrinketCardAttribute : VhoBehaviour
{
    public Label label;
}
