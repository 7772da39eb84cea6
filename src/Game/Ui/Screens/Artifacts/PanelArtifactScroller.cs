using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>All artifacts in their cups, to look at, craft, pin and switch off.</summary>
public partial class PanelArtifactScroller : VhoBehaviour
{
    public const int artifactsCollumnCount = 5;

    public const float collumntGap = 150f;
    public const float rowGap = 220f;
    public const float startXOffset = 300f;
    public const float startYOffset = 160f;
    public const float ScrollPositionAnimDur = 0.1f;
    public ButtonUpgradeAnim craftButton, buttonUnlockSlot;
    public ScrollView scrollRect;
    public Node artifactsParent, noMythicalParent;
    public GameButton buttonInfo, buttonTabRegular, buttonTabMythical;
    public Image mythicalTabLockIcon;
    public Label textQpAmount, textQpLabel, textMaxQpAmount, textMaxQpLabel, textCraftNewArtifacts, textMythicalHint;
    public Node tabButtonsParent;
    public List<ButtonArtifact> buttonArtifacts = [];
    public PanelSelectedArtifact panelSelectedArtifact;
    public int selectedArtifactIndex;
    public Artifact? pinnedArtifact;
    public bool isLookingAtMythical, unlockButtonWaitingForConfirm;
    public int artifactCount;
    public bool isAnimatingQp;
    public double qpToShow;
    public float scrollPositionTarget, scrollPositionOrigin = 1.1f, scrollPositionAnimTime;

    public void InitStrings() { }

    public void CreateArtifactButtons(int count) { }

    public void SetButtonEvents() { }

    public void CalculatePositions() { }

    public void SetSelected(int index, float gap) { }

    public void FocusOnArtifact(int index) { }

    public void SetScrollPosition(float pos) { }

    public void CalculateContentSize(int count) { }

    public void SetCraftButton(string costString, bool canCraft, bool canAffordCraft) { }

    public void SetRerollButton(string costString, bool interactable) { }

    public Vector3 GetSelectedArtifactPosition() => GetSelectedArtifactStone().Position;

    public Node GetSelectedArtifactStone() => GetSelectedArtifactButton().artifactStone.Node;

    public ButtonArtifact GetSelectedArtifactButton() => buttonArtifacts[selectedArtifactIndex];

    public void StartQpAnimation(double v) { }
}
