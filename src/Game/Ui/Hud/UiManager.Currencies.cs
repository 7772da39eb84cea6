namespace Ui;

// Totals that show themselves where something is collected.
public partial class UiManager
{
    /// <summary>Behind the menus.</summary>
    public PanelCurrencySide[] panelCurrencySides;

    /// <summary>Over everything, for what flies over the menus.</summary>
    public PanelCurrencySide[] panelCurrencyOnTop;
}
