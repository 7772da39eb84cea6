using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One place for an artifact.</summary>
public partial class ButtonArtifact : VhoBehaviour
{
    public enum State { EMPTY = 0, FULL = 1, NONEXISTANT = 2 }

    public GameButton gameButton;
    public Image image;
    public ArtifactStone artifactStone;
    public Label text;
    public Picture spriteBgFull, spriteBgEmpty;
    public Image qpBg;
    public State state;
    public bool isSelected;
    public int level;
    public string qualityPointString = "";
    public Image imagePin;

    public void SetDetails() { }
}
