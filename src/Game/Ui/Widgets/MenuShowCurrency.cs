using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A currency's sign and an amount.</summary>
public partial class MenuShowCurrency : VhoBehaviour
{
    public Image imageCurrency;
    public Image? image;
    public bool overrideColors;
    public Color[] textColors = [];
    public Label text;

    public void SetCurrency(CurrencyType currency, string amount, bool setColor, GameMode coinType) { }

    public Vector3 GetCurrencyPosition() => imageCurrency.Position;
}
