using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>All unlocks of a world.</summary>
public partial class PanelUnlocks : VhoBehaviour
{
    public bool hidden;
    public PanelUnlock[] panelUnlocks = [];
    public PanelLocked[] panelLockeds = [];
    public Node scrollViewport, unlockWidgetsParent;
    public float panelUnlockFirstNotCollectedOffset, yOffsetBetweenCollectedUnlocks, panelUnlockHeightCollected;
    public GameButton buttonHideCollectedUnlocks;
    public Node barHideCollected;
    public Label textHideCollected;
    public float barHideCollectedYOffset;
    public int totalShowingCount, totalCollectedCount;

    public void InitStrings() { }

    public void HideOrShow() { }

    public void SetPanelPositions(int unlocksLength) { }

    public void SetContentSize() { }
}
