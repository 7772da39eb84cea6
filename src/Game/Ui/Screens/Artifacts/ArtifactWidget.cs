using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The card of one artifact while it is made or chosen.</summary>
public partial class ArtifactWidget : VhoBehaviour
{
    public Label artifactNameLabel, artifactRarityLabel;

    /// <summary>The card, which fades apart from the stone.</summary>
    public Node canvasGroup;

    /// <summary>What stands before the stone; it fades by itself, too.</summary>
    public Node artifactSlot;

    public Label artifactQP, artifactQPLoc;

    /// <summary>Only large cards show mythical artifacts.</summary>
    public Label? mythicalArtifactDesc;

    public ArtifactStone artifactStone;

    /// <summary>Only cards to choose from have one.</summary>
    public GameButton? button;

    public Node attributeParent;
    public Image selectionOutline;

    /// <summary>Where the stone rests.</summary>
    public Node artifactHolderRect;

    public Node selectionParticleParent;
    public Figure[] particlePlayers;

    /// <summary>One line an effect; whoever shows the card makes them.</summary>
    public List<ArtifactAttributeLabel> attributes = [];

    /// <summary>Lets sparks fly around the stone.</summary>
    public void PlayParticles()
    {
        foreach (Figure player in particlePlayers)
        {
            player.Scale = Vector3.One;
            player.Play("animation");
        }
    }

    public void AddAttribute(float y)
    {
        var line = new ArtifactAttributeLabel(LINE_WIDTH, lineStyle);
        line.Node.Y = y;
        attributeParent.Add(line.Node);
        attributes.Add(line);
    }

    public void SetDetails(Artifact artifact)
    {
        int level = artifact.GetLevel();
        artifactQP.Text = GameMath.GetDoubleString(artifact.GetQuality());
        artifactQPLoc.Text = LM.Get("UI_ARTIFACTS_QP");
        artifactNameLabel.Text = artifact.GetName();
        artifactRarityLabel.Text = UiManager.LevelString(level);
        artifactRarityLabel.Color = UiManager.colorHeroLevels[level];
        ribbon.Color = Palette.Rarity[level];
        if (caption != null)
            FitLines(artifact.effects.Count);
        else
            SpreadLines(artifact.effects.Count);
        bool isMythical = artifact.IsLegendaryPlus();
        mythicalPlate?.Active = isMythical;
        if (isMythical)
            mythicalArtifactDesc?.Text = artifact.effects[0].GetStringSelf();
        for (int i = 0; i < attributes.Count; i++)
        {
            bool isShown = !isMythical && i < artifact.effects.Count;
            attributes[i].Node.Active = isShown;
            if (isShown)
                attributes[i].Show(artifact.effects[i].GetStringSelf(), artifact.effects[i].GetAmountString());
        }
    }
}
