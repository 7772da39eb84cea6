using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// A few rows stand for any number of rifts: they move along with what can be seen.
public partial class PanelRiftSelect
{
    private const int ROWS = 6;
    private const float EDGE = 10f;
    private const float LOOSE = 20f;

    public List<RiftOptionWidget> riftOptionWidgets = [];
    public ScrollView scrollRect;
    public Node scrollContent;

    /// <summary>The rift in the first row.</summary>
    public int firstIndexOfEnabledItem;

    /// <summary>Rows that the list has room for, with the one that tells of further rifts.</summary>
    public int riftChallengeCount;

    /// <summary>The rows stand for other rifts than before.</summary>
    public bool hardUpdate;

    /// <summary>The rift to show after a discovery; -1 for none.</summary>
    public int targetIndexToFocus = -1;

    private float lastVerticalPos = float.MaxValue;

    public static Vector2 GetElementPosition(int index) => new(0f, -RiftOptionWidget.HEIGHT * index - EDGE);

    public void SetUnhiddenChallengeCount(int count)
    {
        if (count == riftChallengeCount)
            return;
        riftChallengeCount = count;
        scrollContent.Height = count * RiftOptionWidget.HEIGHT + EDGE;
        lastVerticalPos = float.MaxValue;
    }

    public int GetElementCountToUpdate() => Math.Min(riftChallengeCount - firstIndexOfEnabledItem, ROWS);

    public void UpdateScroll()
    {
        if (MathF.Abs(scrollRect.Offset.Y - lastVerticalPos) > LOOSE)
            CalculateScrollElementActivity();
    }

    public void CalculateScrollElementActivity()
    {
        lastVerticalPos = scrollRect.Offset.Y;
        firstIndexOfEnabledItem = Math.Clamp((int)MathF.Floor(lastVerticalPos / RiftOptionWidget.HEIGHT), 0, riftChallengeCount - 1);
        int shown = GetElementCountToUpdate();
        for (int slot = 0; slot < ROWS; slot++)
        {
            RiftOptionWidget row = riftOptionWidgets[slot];
            row.Node.Active = slot < shown;
            row.Node.At = GetElementPosition(slot + firstIndexOfEnabledItem);
            if (slot + firstIndexOfEnabledItem == selectedRiftIndex)
                row.SetSelected();
            else
                row.SetUnlselected();
        }
        hardUpdate = true;
    }

    public void SetScrollPosition(int index)
    {
        scrollRect.Stop();
        ScrollTo(GetOffset(index));
    }

    public void AnimateScrollPosition(int index) =>
        Tweens.To(() => scrollRect.Offset.Y, ScrollTo, GetOffset(index), 0.3f).Ease(Ease.InOutSine).For(scrollContent);

    /// <summary>Puts the rift a little below the upper edge, as far as the list reaches.</summary>
    private float GetOffset(int index)
    {
        const float BELOW_EDGE = 75f;
        return Math.Clamp(RiftOptionWidget.HEIGHT * index - BELOW_EDGE, 0f, MathF.Max(0f, scrollContent.Height - scrollRect.Height));
    }

    private void ScrollTo(float offset)
    {
        scrollRect.Offset = new Vector2(0f, offset);
        CalculateScrollElementActivity();
    }
}
