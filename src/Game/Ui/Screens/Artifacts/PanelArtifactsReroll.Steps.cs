using Engine.Motion;
using Engine.Scene;

namespace Ui;

// The steps.
public partial class PanelArtifactsReroll
{
    private const float TILT = 15f;
    private const float OLD_SCALE = 1.2f;
    private const float BUTTON_GONE = 0.2f;

    /// <summary>Leans a stone to one side on its way, and straightens it at both ends.</summary>
    public static void RotateStoneSlightly(Node stoneRect, float animRatio, bool isRight)
    {
        float lean = animRatio is 0f or 1f ? 0f : TILT * Easing.SineEaseOut(MathF.Min(animRatio, 1f - animRatio), 0f, 1f, 0.5f);
        stoneRect.Rotation = isRight ? lean : -lean;
    }

    public override void VhoUpdate(float dt)
    {
        if (state is not (State.Choose or State.End))
            UpdateStep(dt);
        pressed = false;
    }

    protected override State GetNext() => state switch
    {
        State.Begin => State.PreviousArtifactSlide,
        State.NewArtifactSlide when !sim!.CanAffordArtifactReroll(newArtifact!) => State.Choose,
        _ => state + 1,
    };

    protected override void Enter(State next)
    {
        switch (next)
        {
            case State.Begin or State.BeginAgain:
                period = 0.3f;
                Clear();
                Utility.SetImageAlpha(imageBg, next == State.Begin ? 0f : 1f);
                break;
            case State.PreviousArtifactSlide:
                period = 0.6f;
                break;
            case State.NewArtifactAppear:
                period = 0.6f;
                NewStone.Position = artifactAppearPos;
                artifactStoneNewBeginPos = NewStone.At;
                break;
            case State.NewArtifactSlide:
                period = 0.3f;
                break;
            case State.RerollAgainAppear:
                period = 0.2f;
                buttonReroll.textUp.Text = GameMath.GetDoubleString(newArtifact!.GetRerollCost());
                break;
            case State.Choose:
                SetSelectable(true);
                break;
            case State.ChosenArtifactSlide:
                period = 0.5f;
                SetSelectable(false);
                stoneBoxChosenMiddlePos = GetBoxPlace(artifactAppearPos, ChosenBeginPos);
                break;
            case State.FadeOut:
                period = 0.5f;
                stoneBoxChosenSitPos = GetBoxPlace(boxArtifactsScreen!.Position, stoneBoxChosenMiddlePos);
                boxArtifactsScreen.Active = false;
                break;
        }
    }

    private void Clear()
    {
        foreach (PanelNewArtifact panel in (ReadOnlySpan<PanelNewArtifact>)[panelRerolledArtifactOld, panelRerolledArtifactNew])
        {
            panel.SetAlpha(0f);
            panel.SetStoneBoxAlpha(0f);
            panel.artifactStone.SetAlpha(panel == panelRerolledArtifactOld ? 1f : 0f);
            Utility.SetScale(panel.imageStoneHolder, 1f);
        }
        panelRerolledArtifactOld.imageStoneHolder.At = stoneBoxOldBeginPos;
        panelRerolledArtifactNew.imageStoneHolder.At = stoneBoxNewBeginPos;
        Utility.SetScale(OldStone, OLD_SCALE);
        SetSelectable(false);
        rerollPlace.Scale = Vector3.Zero;
    }

    private void SetSelectable(bool canSelect) =>
        panelRerolledArtifactOld.buttonSelect.interactable = panelRerolledArtifactNew.buttonSelect.interactable = canSelect;

    /// <summary>Where the chosen cup would stand at a point of the world; it goes there later.</summary>
    private Vector2 GetBoxPlace(Vector3 position, Vector2 present)
    {
        Node box = Chosen.imageStoneHolder;
        box.Position = position;
        Vector2 place = box.At;
        box.At = present;
        return place;
    }

    protected override void Pose(float t)
    {
        float s = Easing.SineEaseOut(t, 0f, 1f, 1f);
        switch (state)
        {
            case State.Begin:
                Utility.SetImageAlpha(imageBg, t);
                if (stoneArtifactsScreen != null)
                    OldStone.Position = stoneArtifactsScreen.Position;
                artifactStoneOldBeginPos = OldStone.At;
                break;
            case State.BeginAgain:
                // What was new has become the old one, and comes from there.
                artifactStoneOldBeginPos = OldStone.At + new Vector2(0f, panelRerolledArtifactNew.Node.Y - panelRerolledArtifactOld.Node.Y);
                break;
            case State.PreviousArtifactSlide:
                PosePrevious(MathF.Min(2f * t, 1f));
                break;
            case State.NewArtifactAppear:
                panelRerolledArtifactNew.artifactStone.SetAlpha(1f);
                Utility.SetScale(NewStone, 2f * Easing.BackEaseOut(t, 0f, 1f, 1f));
                break;
            case State.NewArtifactSlide:
                Show(panelRerolledArtifactNew, t);
                NewStone.At = Vector2.Lerp(artifactStoneNewBeginPos, artifactStoneNewGoalPos, t);
                Utility.SetScale(NewStone, 2f - s);
                RotateStoneSlightly(NewStone, t, isRight: false);
                break;
            case State.RerollAgainAppear:
                Utility.SetScale(rerollPlace, Easing.BackEaseOut(t, 0f, 1f, 1f));
                break;
            case State.ChosenArtifactSlide:
                PoseChosen(t, s);
                break;
            case State.FadeOut:
                Chosen.imageStoneHolder.At = Vector2.Lerp(stoneBoxChosenMiddlePos, stoneBoxChosenSitPos, s);
                Utility.SetScale(Chosen.imageStoneHolder, 2f - s);
                Utility.SetImageAlpha(imageBg, 1f - t);
                break;
        }
    }

    /// <summary>The old stone is in its cup after half of the step.</summary>
    private void PosePrevious(float half)
    {
        float s = Easing.SineEaseOut(half, 0f, 1f, 1f);
        Show(panelRerolledArtifactOld, half);
        OldStone.At = Vector2.Lerp(artifactStoneOldBeginPos, artifactStoneOldGoalPos, s);
        Utility.SetScale(OldStone, OLD_SCALE - (OLD_SCALE - 1f) * s);
        RotateStoneSlightly(OldStone, half, isRight: true);
    }

    private void PoseChosen(float t, float s)
    {
        Chosen.imageStoneHolder.At = Vector2.Lerp(ChosenBeginPos, stoneBoxChosenMiddlePos, s);
        Utility.SetScale(Chosen.imageStoneHolder, 1f + s);
        Chosen.SetAlpha(1f - t);
        Show(Other, 1f - t);
        Other.artifactStone.SetAlpha(1f - t);
        if (rerollPlace.ScaleX > 0f)
            Utility.SetScale(rerollPlace, t > BUTTON_GONE ? 0f : Easing.BackEaseOut(BUTTON_GONE - t, 0f, 1f, BUTTON_GONE));
    }

    private static void Show(PanelNewArtifact panel, float alpha)
    {
        panel.SetAlpha(alpha);
        panel.SetStoneBoxAlpha(alpha);
    }
}
