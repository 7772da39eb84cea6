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

    public override void Register() => AddToInits();

    public override void Init()
    {
        descStartPos = textDesciption0.At;
        descSecondaryStartPos = textDesciptionSecondary.At;
        descMidPos = (descStartPos + descSecondaryStartPos) / 2f;
    }

    public void InitStrings() => buttonBuy.textDown.Text = LM.Get("UI_MERCHANT_SELECT_BUY");

    public void SetSingleDescription()
    {
        textDesciptionSecondary.Active = false;
        textDesciption0.At = descMidPos;
    }

    public void SetTwoDescription()
    {
        textDesciptionSecondary.Active = true;
        textDesciption0.At = descStartPos;
    }
}
