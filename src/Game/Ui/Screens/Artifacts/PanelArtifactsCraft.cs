using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The alchemist cooks an artifact, and the player helps him to stir. What comes out is decided already.</summary>
public partial class PanelArtifactsCraft : SteppedPanel<PanelArtifactsCraft.State>
{
    public enum State { Begin = 0, FadeIn = 1, GuyFadeIn = 2, BarAppear = 3, Tap = 4, ArtifactAppear = 5, ArtifactSit = 6, WaitForSelect = 7, FadeOut = 8, End = 9 }

    public const float LINE_STEP = -20f;
    private const int ATTRIBUTE_LINES = 7;

    /// <summary>Where a new stone rests, in the world.</summary>
    public static Vector3 artifactStoneParent;

    public UiState uistateToReturn;
    public Image imageBg, imageBoiler;
    public AlchemistSpine alchemistSpine;
    public Image imageBar;
    public Scaler bar;

    /// <summary>The pot on the list, from which the large one comes.</summary>
    public Image? imageBoilerArfitactsScreen;

    public Node canvasGroupBoiler, canvasGroupBar;
    public ArtifactWidget craftedArtifactWidget;
    public Label newArtifactWarning;
    public Node newArtifactWarningParent;
    public GameButton selectButton;

    public Vector2 boilerBeginPos, boilerGoalPos;
    public float boilerScale;

    /// <summary>The card has to be filled once.</summary>
    public bool updateDetails;

    public Vector2 barBeginPos, barGoalPos;
    public float barScale, scaleDecPerTap, scaleIncPerSec;
    public bool pressedSelect;
    public Vector2 artifactAppearPos, artifactMiddlePos, artifactSitPos;
    public float artifactAppearScale, artifactMiddleScale;

    /// <summary>The stone on the list that the new one becomes.</summary>
    public ArtifactStone? stoneBoxArtifact;

    public Node? stoneBoxArtifactsScreen;
    public int craftedArtifactLevel;

    private Node Stone => craftedArtifactWidget.artifactStone.Node;

    public override void Init()
    {
        base.Init();
        selectButton.onClick = () =>
        {
            pressedSelect = true;
            UiManager.AddUiSound(SoundArchieve.inst.uiArtifactSlotSelect);
        };
        canvasGroupBoiler = imageBoiler;
        canvasGroupBar = imageBar;
        boilerScale = imageBoiler.ScaleX;
        barGoalPos = imageBar.At;
        artifactSitPos = Stone.At;
        for (int i = 0; i < ATTRIBUTE_LINES; i++)
            craftedArtifactWidget.AddAttribute(i * LINE_STEP);
    }

    public void InitStrings()
    {
        selectButton.text!.Text = LM.Get("UI_SELECT");
        newArtifactWarning.Text = LM.Get("UI_ARTIFACTS_NEW");
    }

    /// <summary>All places follow the middle of the screen by themselves.</summary>
    public void OnScreenSizeChanged() { }

    protected override void Enter(State next)
    {
        switch (next)
        {
            case State.Begin:
                period = 0.3f;
                Clear();
                break;
            case State.FadeIn:
                period = 0.6f;
                break;
            case State.GuyFadeIn:
                period = 1f;
                alchemistSpine.Show(true);
                alchemistSpine.SetColor(Color.White);
                alchemistSpine.Spawn();
                break;
            case State.BarAppear:
                period = 0.5f;
                barScale = 0f;
                bar.SetScale(0f);
                canvasGroupBar.Alpha = 1f;
                alchemistSpine.Idle();
                break;
            case State.Tap:
                hand.Begin();
                break;
            case State.ArtifactAppear:
                period = 0.8f;
                hand.Active = false;
                craftedArtifactWidget.Node.Active = craftedArtifactWidget.selectionParticleParent.Active = true;
                craftedArtifactWidget.selectionParticleParent.Alpha = 1f;
                alchemistSpine.End();
                break;
            case State.ArtifactSit:
                period = 0.5f;
                craftedArtifactWidget.PlayParticles();
                newArtifactWarningParent.ScaleTo(1f, 0.3f).Ease(Ease.Linear);
                break;
            case State.WaitForSelect:
                selectButton.interactable = true;
                break;
            case State.FadeOut:
                period = 0.5f;
                selectButton.interactable = false;
                stoneBoxArtifactsScreen!.Active = false;
                break;
        }
    }

    private void Clear()
    {
        hand.Active = false;
        Tweens.Kill(newArtifactWarningParent);
        newArtifactWarningParent.Scale = Vector3.Zero;
        selectButton.Node.Active = true;
        selectButton.interactable = false;
        selectPlace.Scale = Vector3.Zero;
        pressed = pressedSelect = false;
        Utility.SetImageAlpha(imageBg, 0f);
        alchemistSpine.Show(false);
        canvasGroupBoiler.Alpha = 0f;
        imageBoiler.Position = imageBoilerArfitactsScreen!.Position;
        imageBoiler.Scale = Vector3.One;
        boilerBeginPos = imageBoiler.At;
        craftedArtifactWidget.Node.Active = false;
        SetCardAlpha(0f);
        craftedArtifactWidget.artifactStone.SetAlpha(0f);
        imageBar.At = barBeginPos;
        // The window may have changed its form since the last time.
        artifactStoneParent = craftedArtifactWidget.artifactHolderRect.Position;
    }
}
