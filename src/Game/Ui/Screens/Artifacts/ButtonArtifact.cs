using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One place for an artifact: an egg cup, with the stone's quality on its belly.</summary>
public class ButtonArtifact : VhoBehaviour
{
    public enum State { EMPTY = 0, FULL = 1, NONEXISTANT = 2 }

    private const float CHOSEN_SCALE = 1.2f;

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

    private readonly Image shine;

    public ButtonArtifact()
    {
        spriteBgFull = Pictures.Get("screens/items#cup-back");
        spriteBgEmpty = Pictures.Get("screens/items#cup-empty");
        gameButton = new GameButton(null, 140f, 200f) { Node = { Name = "Artifact" } };
        gameButton.Node.Behaviours.Add(this);
        artifactStone = new ArtifactStone { Node = { Y = 30f } };
        Node.Add(
            shine = new Image("screens/items#stone-chosen") { Y = 30f, HitTarget = false, Active = false },
            image = new Image(spriteBgEmpty) { Y = -40f, HitTarget = false },
            artifactStone.Node,
            qpBg = new Image("screens/items#cup-front") { Y = -40f, HitTarget = false },
            imagePin = new Image("screens/widgets#pinned") { At = new(42f, 62f), Rotation = -14f, HitTarget = false });
        qpBg.Add(text = new Label("", TextStyles.Value with { FontSize = 24f }) { Y = 2f, Size = new(80f, 32f) });
    }

    public void SetDetails()
    {
        bool isFull = state == State.FULL;
        if (state == State.NONEXISTANT)
            return;
        image.Picture = isFull ? spriteBgFull : spriteBgEmpty;
        qpBg.Active = artifactStone.Node.Active = artifactStone.imageShadow.Active = text.Enabled = isFull;
        shine.Active = isFull && isSelected;
        if (!isFull)
            return;
        text.Text = qualityPointString;
        artifactStone.PlaySpineAnim(level);
        artifactStone.Node.Scale = new Vector3(isSelected ? CHOSEN_SCALE : 1f);
    }
}
