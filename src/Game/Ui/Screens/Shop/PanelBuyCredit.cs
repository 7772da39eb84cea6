using Engine.Widgets;

namespace Ui;

/// <summary>A pack of gems.</summary>
public partial class PanelBuyCredit : VhoBehaviour
{
    public Image imageIcon;
    public Label textUp, textDown;
    public Image imageMore;
    public Label textMore;
    public GameButton buttonBuy;
}
