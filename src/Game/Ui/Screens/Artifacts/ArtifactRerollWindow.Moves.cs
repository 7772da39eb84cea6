using Engine.Motion;
using Engine.Scene;

namespace Ui;

// How the stones come to their cards, change and leave.
public partial class ArtifactRerollWindow
{
    private const float LIST_SCALE = 1f / ArtifactWidget.LOW_STONE_SCALE;
    private const float SHOWN_SCALE = 1.5f;
    private const float TILT = 15f;
    private const float OUT_OF_SIGHT = 1000f;

    /// <summary>The artifact comes from the list, and a new one appears beside it.</summary>
    public void InitReroll()
    {
        PanelArtifactScroller list = uiManager!.panelArtifactScroller;
        Node old = artifactWidget1.artifactStone.Node, fresh = artifactWidget2.artifactStone.Node;
        updateDetails = true;
        (artifactWidget1.caption!.Text, artifactWidget2.caption!.Text) = (LM.Get("UI_ARTIFACTS_OLD"), LM.Get("UI_ARTIFACTS_NEW"));
        SetCardAlpha(artifactWidget1, 0f);
        SetCardAlpha(artifactWidget2, 0f);
        Place(old, list.GetSelectedArtifactPosition(), LIST_SCALE);
        Place(fresh, Node.Position, 0f);
        rerollPlace.Scale = selectPlace.Scale = Vector3.Zero;
        selectWarningParent.Alpha = currencyCanvasGroup.Alpha = background.Alpha = 0f;
        selectedArtifactTr = list.GetSelectedArtifactStone();
        selectedArtifactTr.Active = false;
        Play(new Sequence()
            .Append(background.FadeTo(1f, 0.4f))
            .Join(Swell(old, 0.4f))
            .Join(old.MoveTo(artifactStoneSitPos, 0.4f))
            .Join(Tilt(old, TILT, 0.4f))
            .Join(currencyCanvasGroup.FadeTo(1f, 0.4f))
            .Join(selectWarningParent.FadeTo(1f, 0.4f))
            .Join(FadeIn(artifactWidget1, 0.4f))
            .Wait(0.1f)
            .Append(fresh.ScaleTo(SHOWN_SCALE, 0.3f).Ease(Ease.OutBack))
            .Wait(0.2f)
            .Append(fresh.MoveTo(artifactStoneSitPos, 0.4f))
            .Join(Tilt(fresh, -TILT, 0.4f))
            .Join(fresh.ScaleTo(1f, 0.4f))
            .Join(FadeIn(artifactWidget2, 0.4f))
            .Append(ShowButtons(0.2f)));
    }

    /// <summary>The chosen card slides away and comes back with another artifact.</summary>
    public void RerollAgain()
    {
        ArtifactWidget widget = Selected;
        Node stone = widget.artifactStone.Node;
        Vector2 place = widget == artifactWidget1 ? widget1OriginalPos : widget2OriginalPos;
        Play(new Sequence()
            .Append(HideButtons(0.1f))
            .Append(widget.Node.MoveXTo(widget == artifactWidget1 ? OUT_OF_SIGHT : -OUT_OF_SIGHT, 0.15f))
            .Call(() =>
            {
                widget.Node.At = place;
                Place(stone, Node.Position, 0f);
                stone.Y = artifactStoneSitPos.Y;
                SetCardAlpha(widget, 0f);
                widget.caption!.Text = LM.Get("UI_ARTIFACTS_NEW");
                updateDetails = true;
            })
            .Append(stone.ScaleTo(SHOWN_SCALE, 0.4f).Ease(Ease.OutBack))
            .Wait(0.2f)
            .Append(stone.MoveTo(artifactStoneSitPos, 0.3f))
            .Join(stone.ScaleTo(1f, 0.3f))
            .Join(FadeIn(widget, 0.3f))
            .Join(Tilt(stone, -TILT, 0.3f))
            .Append(ShowButtons(0.2f)));
    }

    /// <summary>The chosen stone returns to the list, the other one becomes breakfast.</summary>
    public void ArtifactSelected()
    {
        PanelArtifactScroller list = uiManager!.panelArtifactScroller;
        Node stone = Selected.artifactStone.Node;
        Node other = GetWidget(1 - selectedArtifact).artifactStone.Node;
        SetCardAlpha(artifactWidget1, 0f);
        SetCardAlpha(artifactWidget2, 0f);
        selectWarningParent.Alpha = currencyCanvasGroup.Alpha = 0f;
        rerollPlace.Scale = selectPlace.Scale = Vector3.Zero;
        selectedArtifactTr = list.GetSelectedArtifactStone();
        DisableTargetArtifact();
        Play(new Sequence()
            .Append(stone.MoveWorldTo(Node.Position, 0.35f).Ease(Ease.OutCubic))
            .Join(stone.ScaleTo(SHOWN_SCALE, 0.35f).Ease(Ease.OutCubic))
            .Join(background.FadeTo(0f, 0.25f).Delay(0.1f))
            .Join(other.MoveWorldTo(pan.Position, 0.28f).Ease(Ease.InBack))
            .Join(other.ScaleTo(0f, 0.3f).Ease(Ease.InQuint))
            .Append(stone.MoveWorldTo(list.GetSelectedArtifactPosition(), 0.35f).Ease(Ease.InCubic))
            .Join(stone.ScaleTo(LIST_SCALE, 0.35f).Ease(Ease.InCubic))
            .Call(() =>
            {
                selectedArtifactTr!.Active = true;
                uiManager.ReturnFromReroll();
            }));
    }

    public void DisableTargetArtifact() => selectedArtifactTr?.Active = false;

    public Tween HideButtons(float dur) => ScaleButtons(0f, dur, Ease.Linear);

    public Tween ShowButtons(float dur) => ScaleButtons(1f, dur, Ease.OutBack);

    private Sequence ScaleButtons(float scale, float dur, Ease ease) =>
        new Sequence().Append(rerollPlace.ScaleTo(scale, dur).Ease(ease)).Join(selectPlace.ScaleTo(scale, dur).Ease(ease));

    private void Play(Sequence sequence)
    {
        isAnimating = true;
        currentSequence = sequence.Call(() =>
        {
            isAnimating = false;
            tweenSpeed = 1f;
        }).Start();
    }

    private static void Place(Node stone, Vector3 position, float scale)
    {
        stone.Position = position;
        stone.Scale = new Vector3(scale);
        stone.Rotation = 0f;
    }

    private static void SetCardAlpha(ArtifactWidget widget, float alpha) => widget.canvasGroup.Alpha = widget.artifactSlot.Alpha = alpha;

    private static Sequence FadeIn(ArtifactWidget widget, float dur) =>
        new Sequence().Append(widget.canvasGroup.FadeTo(1f, dur)).Join(widget.artifactSlot.FadeTo(1f, dur));

    /// <summary>Larger on the way, and at rest as on the card.</summary>
    private static EasedTween Swell(Node stone, float dur) =>
        Tweens.To(() => 0f, t => stone.Scale = new Vector3(GameMath.Lerp(LIST_SCALE, 1f, t) + (SHOWN_SCALE - 1f) * ThereAndBack(t, OutQuint, OutQuint)), 1f, dur).For(stone);

    private static EasedTween Tilt(Node stone, float degrees, float dur) => stone.TurnTo(degrees, dur).Ease(static t => ThereAndBack(t, OutQuint, OutQuint));
}
