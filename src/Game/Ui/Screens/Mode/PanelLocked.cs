using Engine.Widgets;

namespace Ui;

/// <summary>The place of an unlock that is still far away.</summary>
public partial class PanelLocked : VhoBehaviour
{
    public Label textGoalType, textStage;
    public Image icon;
}
