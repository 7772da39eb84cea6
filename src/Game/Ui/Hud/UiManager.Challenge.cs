using Engine.Scene;

namespace Ui;

// The top of timed runs, and the clocks of items.
public partial class UiManager
{
    public PanelTopHudChallenge panelTopHudChallengeTimeWave;
    public MerchantItemTimer[] merchantItemTimers;
    public Node merchantItemTimersParent;
}
