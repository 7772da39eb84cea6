using Engine.Widgets;

namespace Ui;

/// <summary>One bonus for everybody: its sign and its amount.</summary>
public partial class UniversalBonusUnitWidget : VhoBehaviour
{
    public Image icon;
    public Label textBonus;
}
