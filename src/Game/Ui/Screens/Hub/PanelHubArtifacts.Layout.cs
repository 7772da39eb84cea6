using Engine.Widgets;

namespace Ui;

public partial class PanelHubArtifacts
{
    public PanelHubArtifacts()
    {
        var head = new HubHead();
        (header, buttonBack) = (head.Title, head.BackButton);
        menuShowCurrencyCredits = new MenuShowCurrency(isLarge: true);
        menuShowCurrencyMythstone = new MenuShowCurrency(isLarge: true);
        // The list hangs between the wall and the head.
        Node.Add(HubHead.Wall(Palette.ArtifactsWall), head, menuShowCurrencyCredits.Node.FromTop(HubHead.COUNTER, 42f), menuShowCurrencyMythstone.Node.FromTop(HubHead.COUNTER + 304f, 42f));
    }
}
