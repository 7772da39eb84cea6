using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The alchemist cooks an artifact, with the player's help.</summary>
public partial class PanelArtifactsCraft : VhoBehaviour
{
    public enum State { Begin = 0, FadeIn = 1, GuyFadeIn = 2, BarAppear = 3, Tap = 4, ArtifactAppear = 5, ArtifactSit = 6, WaitForSelect = 7, FadeOut = 8, End = 9 }
    public static Vector3 artifactStoneParent;

    public UiState uistateToReturn;
    public State state { get; set; }
    public Image imageBg, imageBoiler;
    public AlchemistSpine alchemistSpine;
    public Image imageBar;
    public Scaler bar;
    public Image imageBoilerArfitactsScreen;
    public Node canvasGroupBoiler;
    public Figure? spineCauldron;
    public Node canvasGroupBar;
    public ArtifactWidget craftedArtifactWidget;
    public Label newArtifactWarning;
    public Node newArtifactWarningParent;
    public GameButton selectButton, gameButton;
    public bool pressed;
    public float timer, period;
    public bool animating;
    public Vector2 boilerBeginPos, boilerGoalPos;
    public float boilerScale;
    public bool updateDetails;
    public Vector2 barBeginPos, barGoalPos;
    public float barScale, scaleDecPerTap, scaleIncPerSec;
    public bool pressedSelect;
    public Vector2 artifactAppearPos, artifactMiddlePos, artifactSitPos;
    public float artifactAppearScale, artifactMiddleScale;
    public ArtifactStone? stoneBoxArtifact;
    public Node? stoneBoxArtifactsScreen;
    public int craftedArtifactLevel;

    public void InitStrings() { }

    public void OnScreenSizeChanged() { }
}
