using Engine.Widgets;

namespace Ui;

/// <summary>What one of the merchant's items does, and the button that buys it.</summary>
public partial class PanelMerchantItemSelect : VhoBehaviour
{
    public Image icon;
    public Label textTitle, textDesciption0, textDesciptionSecondary, textDesciption1;
    public ButtonUpgradeAnim buttonBuy;
    public GameButton buttonClose, buttonCloseCross;
    public MenuShowCurrency currencyWidget;
    public Vector2 descStartPos, descMidPos, descSecondaryStartPos;

    public void InitStrings() { }

    public void SetSingleDescription() { }

    public void SetTwoDescription() { }
}
