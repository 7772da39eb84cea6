namespace Ui;

/// <summary>The charms of a rift run.</summary>
public partial class PanelRunningCharms : VhoBehaviour
{
    public List<CharmOptionCard> runningCharmCards = [];
}
