using Engine.Widgets;

namespace Ui;

/// <summary>The hub's page for artifacts.</summary>
public partial class PanelHubArtifacts : VhoBehaviour
{
    public GameButton buttonBack;
    public Label header;
    public PanelArtifactScroller? artifactScroller;
    public MenuShowCurrency menuShowCurrencyCredits, menuShowCurrencyMythstone;

    public void InitStrings() => header.Text = LM.Get("UI_TAB_ARTIFACTS");
}
