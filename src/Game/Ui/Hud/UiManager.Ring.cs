namespace Ui;

// The ring at the lower left.
public partial class UiManager
{
    public PanelRing panelRing;
}
