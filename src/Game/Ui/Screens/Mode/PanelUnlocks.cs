using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>All unlocks of a world.</summary>
public partial class PanelUnlocks : VhoBehaviour
{
    private const float ROW = 140f;
    private const float TOP = 25f;

    public bool hidden;
    public PanelUnlock[] panelUnlocks = [];
    public PanelLocked[] panelLockeds = [];
    public Node scrollViewport, unlockWidgetsParent;
    public float panelUnlockFirstNotCollectedOffset = 14f, yOffsetBetweenCollectedUnlocks = ROW - PanelUnlock.HEIGHT, panelUnlockHeightCollected = PanelUnlock.HEIGHT;
    public GameButton buttonHideCollectedUnlocks;
    public Node barHideCollected;
    public Label textHideCollected;
    public float barHideCollectedYOffset = 104f;
    public int totalShowingCount, totalCollectedCount;

    private float airBelowReady;

    public void InitStrings()
    {
        textHideCollected.Text = LM.Get("UI_UNLOCKS_COMPLETED");
        SetToggleText();
    }

    public void HideOrShow()
    {
        hidden = !hidden;
        SetToggleText();
        UiManager.AddUiSound(hidden ? SoundArchieve.inst.uiToggleOff : SoundArchieve.inst.uiToggleOn);
        UiManager.stateJustChanged = true;
        SetContentSize();
    }

    private void SetToggleText() => buttonHideCollectedUnlocks.text!.Text = LM.Get(hidden ? "UI_UNLOCKS_SHOW" : "UI_UNLOCKS_HIDE");

    public void SetPanelPositions(int unlocksLength)
    {
        bool isAnyCollected = false;
        foreach (PanelUnlock row in panelUnlocks)
            isAnyCollected |= row.collected;
        barHideCollected.Active = isAnyCollected;
        float y = isAnyCollected ? -barHideCollectedYOffset : -TOP;
        bool wasCollected = true;
        airBelowReady = 0f;
        for (int i = 0; i < panelUnlocks.Length; i++)
        {
            PanelUnlock row = panelUnlocks[i];
            if (i >= unlocksLength || (hidden && row.collected))
            {
                row.Node.Active = panelLockeds[i].Node.Active = false;
                continue;
            }
            if (wasCollected && i > 0 && !row.collected)
                y -= panelUnlockFirstNotCollectedOffset;
            Place(row.Node, y);
            Place(panelLockeds[i].Node, y);
            y -= panelUnlockHeightCollected + yOffsetBetweenCollectedUnlocks;
            if (!row.collected && row.canCollect)
            {
                y -= TOP;
                airBelowReady += TOP;
            }
            wasCollected = row.collected;
            if (row.progress > 0 && row.progress < row.progressCap)
                y -= panelUnlockFirstNotCollectedOffset;
        }
        totalShowingCount = unlocksLength;
    }

    private void Place(Node node, float y)
    {
        node.Y = y;
        node.Height = panelUnlockHeightCollected;
    }

    public void SetContentSize() =>
        unlockWidgetsParent.Height = (hidden ? totalShowingCount - totalCollectedCount : totalShowingCount) * ROW + 360f + airBelowReady;
}
