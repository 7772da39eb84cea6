using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>
/// An old artifact and a new one, side by side. Whoever opens it fills both cards, says where the old stone stands on the list,
/// and sets the first step; then it runs by itself until the player has to choose. No screen opens it: players see
/// <see cref="ArtifactRerollWindow"/>.
/// </summary>
public partial class PanelArtifactsReroll : SteppedPanel<PanelArtifactsReroll.State>
{
    public enum State
    {
        Begin = 0,
        BeginAgain = 1,
        PreviousArtifactSlide = 2,
        NewArtifactAppear = 3,
        NewArtifactSlide = 4,
        RerollAgainAppear = 5,
        Choose = 6,
        ChosenArtifactSlide = 7,
        FadeOut = 8,
        End = 9,
    }

    public Image imageBg;

    public PanelNewArtifact panelRerolledArtifactOld, panelRerolledArtifactNew;
    public ButtonUpgradeAnim buttonReroll;

    /// <summary>On the list: the stone, and the cup that the chosen one returns to.</summary>
    public Node? stoneArtifactsScreen, boxArtifactsScreen;

    public Vector2 artifactStoneOldBeginPos, artifactStoneOldGoalPos, artifactStoneNewBeginPos, artifactStoneNewGoalPos;
    public Vector2 stoneBoxOldBeginPos, stoneBoxNewBeginPos, stoneBoxChosenMiddlePos, stoneBoxChosenSitPos;

    /// <summary>In the world.</summary>
    public Vector3 artifactAppearPos = new(0f, -0.3f, 0f);

    public bool isNewChosen;
    public Simulator? sim;
    public Artifact? newArtifact;

    private Node OldStone => panelRerolledArtifactOld.artifactStone.Node;
    private Node NewStone => panelRerolledArtifactNew.artifactStone.Node;
    private PanelNewArtifact Chosen => isNewChosen ? panelRerolledArtifactNew : panelRerolledArtifactOld;
    private PanelNewArtifact Other => isNewChosen ? panelRerolledArtifactOld : panelRerolledArtifactNew;
    private Vector2 ChosenBeginPos => isNewChosen ? stoneBoxNewBeginPos : stoneBoxOldBeginPos;

    public override void Init()
    {
        base.Init();
        (artifactStoneOldGoalPos, artifactStoneNewGoalPos) = (OldStone.At, NewStone.At);
        (stoneBoxOldBeginPos, stoneBoxNewBeginPos) = (panelRerolledArtifactOld.imageStoneHolder.At, panelRerolledArtifactNew.imageStoneHolder.At);
    }

    public void InitStrings()
    {
        panelRerolledArtifactOld.InitStrings();
        panelRerolledArtifactNew.InitStrings();
        panelRerolledArtifactOld.textTitle.Text = LM.Get("UI_ARTIFACTS_OLD");
        panelRerolledArtifactNew.textTitle.Text = LM.Get("UI_ARTIFACTS_NEW");
        buttonReroll.textDown.Text = LM.Get("UI_ARTIFACTS_REROLL_AGAIN");
    }

    public void Choose(bool isNew)
    {
        isNewChosen = isNew;
        state = State.ChosenArtifactSlide;
    }
}
