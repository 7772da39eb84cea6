using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The card of one artifact while it is made.</summary>
public partial class ArtifactWidget : VhoBehaviour
{
    public Label artifactNameLabel, artifactRarityLabel;
    public Node canvasGroup, artifactSlot;
    public Label artifactQP, artifactQPLoc, mythicalArtifactDesc;
    public ArtifactStone artifactStone;
    public GameButton button;
    public Node attributeParent;
    public Image selectionOutline;
    public Node artifactHolderRect, selectionParticleParent;
    public Figure[] particlePlayers;
    public List<ArtifactAttributeLabel> attributes = [];

    public void SetDetails(Artifact artifact) { }
}
