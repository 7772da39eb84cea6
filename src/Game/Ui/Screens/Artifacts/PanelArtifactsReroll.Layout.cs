using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelArtifactsReroll
{
    /// <summary>Grows and shrinks with the button, which minds its own size.</summary>
    private readonly Node rerollPlace;

    public PanelArtifactsReroll()
    {
        imageBg = new Image("screens/items#lab");
        gameButton = new GameButton(null, 820f, 1640f) { deltaScaleOnDown = 0f };
        panelRerolledArtifactOld = new PanelNewArtifact { Node = { Y = 300f } };
        panelRerolledArtifactNew = new PanelNewArtifact { Node = { Y = -160f } };
        buttonReroll = Placing.NewcomerButton(ButtonUpgradeAnim.IconType.MYTHSTONES, 300f, 122f, 38f, 28f);
        rerollPlace = new Node("Again") { Y = -470f, Children = { buttonReroll.Node } };
        Node.Add(imageBg, gameButton.Node, panelRerolledArtifactOld.Node, panelRerolledArtifactNew.Node, rerollPlace);
    }
}
