using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>What the chosen artifact does.</summary>
public partial class PanelSelectedArtifact : VhoBehaviour
{
    public static readonly Color MythicalArtifactLevelTextColor = Color.White;
    public static readonly Color RegularArtifactNameTextColor = Color.White;

    public Label textArtifactName, textArtifactLevel, textArtifactPercent, artifactBonuses;
    public ButtonUpgradeAnim buttonReroll;
    public Node maxedIcon;
    public ButtonOnOff buttonEnableDisable;
    public LimittedContentSizeFitter contentSizeFitter;
    public GameButton buttonPin;
    public Image iconPinned;
    public bool hasSizeChanged;

    public void SetArtifactInfo(Artifact artifact) { }
}
