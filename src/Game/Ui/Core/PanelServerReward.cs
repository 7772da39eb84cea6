using Engine.Widgets;

namespace Ui;

/// <summary>The list of a present from the backend.</summary>
public partial class PanelServerReward : VhoBehaviour
{
    public MenuShowCurrency[] menuShowCurrencies;
    public Label textDesc;
    public float timer;
}
