namespace Ui;

/// <summary>A total that slides in from the right while its currency is collected.</summary>
public partial class PanelCurrencySide : VhoBehaviour
{
    public MenuShowCurrency panelCurrency;
    public float timer;
    public const float MovePeriod = 0.3f;
    public const float Period = 5f;
    public const float XOffset = -230f;
    public CurrencyType currencyType;

    public void SetCurrency(CurrencyType currency, string amount) { }
}
