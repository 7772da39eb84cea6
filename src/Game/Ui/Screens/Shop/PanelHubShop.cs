using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The hub's page for the shop.</summary>
public partial class PanelHubShop : VhoBehaviour
{
    public PanelShop? panelShop;
    public GameButton buttonBack;
    public Label header;
    public ScrollView scrollView;
    public MenuShowCurrency menuShowCurrencyCredits, menuShowCurrencyAeons;
    public Node headerParent;

    public void InitStrings() { }

    public void MoveScrollTo(float normalizedPosition) { }
}
