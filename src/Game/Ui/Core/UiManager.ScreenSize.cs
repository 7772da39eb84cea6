namespace Ui;

// What tall screens change.
public partial class UiManager
{
    private const float WIDEST = 0.5625f;

    /// <summary>How much of a tall screen stays free above and below.</summary>
    public float uiTopAndBottomDelta;

    public void OnScreenSizeChanged(ScreenRes res)
    {
        float taller = MathF.Max(0f, WIDEST - res.AspectRatio());
        panelTransitionSpine.spineAnim.Scale = new Vector3(1f + 0.21f * MathF.Min(1f, taller * 12f));
        uiTopAndBottomDelta = 75f * MathF.Min(1f, taller * 16f);
        uiElementsRect.OffsetMin = new Vector2(0f, uiTopAndBottomDelta);
        uiElementsRect.OffsetMax = new Vector2(0f, -uiTopAndBottomDelta);
        foreach (ButtonTabBar tab in tabBarButtons)
            tab.below = uiTopAndBottomDelta;
        uiTabMenuAnim.SetSize();
        panelHubTotems.panelRunes.Node.OffsetMin = new Vector2(0f, -uiTopAndBottomDelta);
        panelArtifactsCraft.OnScreenSizeChanged();
        panelArtifactScroller.noMythicalParent.Height = uiElementsRect.Height - 452f;
        if (Node.Stage is { } stage)
            flyingDrops.Scale = new Vector3(stage.CanvasPerUnit);
    }
}
