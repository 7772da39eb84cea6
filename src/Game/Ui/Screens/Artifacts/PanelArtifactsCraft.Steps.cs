using Engine.Drawing;
using Engine.Motion;

namespace Ui;

// The steps.
public partial class PanelArtifactsCraft
{
    private const float LIGHT_TURNS = 12f;

    public override void VhoUpdate(float dt)
    {
        craftedArtifactWidget.selectionOutline.Turn(LIGHT_TURNS * dt);
        switch (state)
        {
            case State.Tap:
                UpdateStirring(dt);
                break;
            case State.WaitForSelect when pressedSelect:
                pressedSelect = false;
                state = State.FadeOut;
                break;
            case State.WaitForSelect or State.End:
                break;
            default:
                UpdateStep(dt, canSkip: state != State.ArtifactAppear);
                break;
        }
        pressed = false;
    }

    protected override State GetNext() => state + 1;

    protected override void Pose(float t)
    {
        float s = Easing.SineEaseOut(t, 0f, 1f, 1f);
        switch (state)
        {
            case State.Begin:
                Utility.SetImageAlpha(imageBg, t);
                canvasGroupBoiler.Alpha = t;
                break;
            case State.FadeIn:
                imageBoiler.At = Vector2.Lerp(boilerBeginPos, boilerGoalPos, s);
                Utility.SetScale(imageBoiler, 1f + Easing.SineEaseIn(t, 0f, 1f, 1f) * (boilerScale - 1f));
                break;
            case State.BarAppear:
                imageBar.At = Vector2.Lerp(barBeginPos, barGoalPos, s);
                break;
            case State.ArtifactAppear:
                craftedArtifactWidget.artifactStone.SetAlpha(t);
                Stone.At = Vector2.Lerp(artifactAppearPos, artifactMiddlePos, Easing.BackEaseOut(t, 0f, 1f, 1f));
                SetStoneScale(GameMath.Lerp(artifactAppearScale, artifactMiddleScale, s));
                break;
            case State.ArtifactSit:
                PoseSitting(t, s);
                break;
            case State.FadeOut:
                PoseLeaving(t, s);
                break;
        }
    }

    private void PoseSitting(float t, float s)
    {
        float rest = 1f - t;
        Utility.SetScale(selectPlace, Easing.BackEaseOut(t, 0f, 1f, 1f));
        SetCardAlpha(t);
        alchemistSpine.SetColor(new Color(rest, rest, MathF.Min(2f * rest, 1f), rest));
        canvasGroupBoiler.Alpha = canvasGroupBar.Alpha = rest;
        Stone.At = Vector2.Lerp(artifactMiddlePos, artifactSitPos, s);
        SetStoneScale(artifactMiddleScale + t * (1f - artifactMiddleScale));
    }

    /// <summary>The stone flies to its cup on the list and becomes as small as the others.</summary>
    private void PoseLeaving(float t, float s)
    {
        selectButton.Node.Active = false;
        SetCardAlpha(1f - t);
        craftedArtifactWidget.selectionParticleParent.Alpha = 1f - t;
        Utility.SetImageAlpha(imageBg, 1f - t);
        Stone.Position = Vector3.Lerp(artifactStoneParent, stoneBoxArtifactsScreen!.Position, s);
        SetStoneScale(GameMath.Lerp(1f, 1f / ArtifactWidget.STONE_SCALE, s));
        if (t < 1f)
            return;
        craftedArtifactWidget.artifactStone.SetAlpha(0f);
        Stone.Position = artifactStoneParent;
    }

    private void UpdateStirring(float dt)
    {
        if (pressed)
            hand.LeaveAlone();
        barScale = pressed ? barScale + scaleDecPerTap : MathF.Max(0f, barScale - scaleIncPerSec * dt);
        if (barScale >= 1f)
        {
            barScale = 1f;
            state = State.ArtifactAppear;
            UiManager.AddUiSound(SoundArchieve.inst.uiAlchemistRarities, craftedArtifactLevel);
        }
        bar.SetScale(barScale);
        if (state != State.Tap)
            return;
        if (barScale == 0f)
            alchemistSpine.Idle();
        else
            alchemistSpine.Mix(barScale);
    }

    private void SetCardAlpha(float alpha) =>
        craftedArtifactWidget.canvasGroup.Alpha = craftedArtifactWidget.artifactSlot.Alpha = newArtifactWarningParent.Alpha = alpha;

    // Steps count from the stone's size on its card.
    private void SetStoneScale(float scale) => Utility.SetScale(Stone, scale * ArtifactWidget.STONE_SCALE);
}
