using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One of two artifacts to choose from: its card, and the stone in its cup, which moves by itself.</summary>
public partial class PanelNewArtifact : VhoBehaviour
{
    /// <summary>The card, which fades apart from the cup and the stone.</summary>
    public Node canvasGroup;

    public Image imageBg;

    /// <summary>The cup with the stone in it.</summary>
    public Node imageStoneHolder;

    /// <summary>The cup alone.</summary>
    public Node stoneBoxCanvasGroup;

    public ArtifactStone artifactStone;
    public Label textTitle, textQP, textQuality, textArtifactName, textArtifactLevel;

    /// <summary>One line an effect: its name on the left, its amount on the right.</summary>
    public Label textArtifactBonuses, textArtifactPercent;

    public GameButton buttonSelect;
    public Color colorTextArtifactName = Color.White;

    /// <summary>The room for the description of a mythical artifact.</summary>
    public Vector2 textArtifactBonusSize = new(490f, 190f);

    public void InitStrings()
    {
        buttonSelect.text!.Text = LM.Get("UI_SELECT");
        textQP.Text = LM.Get("UI_ARTIFACTS_QP");
    }

    public void SetDetails(Artifact artifact, Picture? iconSprite)
    {
        int level = artifact.GetLevel();
        bool isMythical = artifact.IsLegendaryPlus();
        textQuality.Text = GameMath.GetDoubleString(artifact.GetQuality());
        textArtifactName.Text = artifact.GetName();
        textArtifactName.Color = isMythical ? Palette.Rarity[level] : colorTextArtifactName;
        textArtifactLevel.Text = isMythical ? "" : UiManager.LevelString(level);
        textArtifactLevel.Color = UiManager.colorHeroLevels[level];
        textArtifactBonuses.BestFit = textArtifactBonuses.Wraps = isMythical;
        textArtifactBonuses.Text = string.Join('\n', artifact.effects.Select(effect => effect.GetStringSelf()));
        textArtifactPercent.Enabled = !isMythical;
        textArtifactPercent.Text = isMythical ? "" : string.Join('\n', artifact.effects.Select(effect => effect.GetAmountString()));
        textArtifactBonuses.Size = isMythical ? textArtifactBonusSize : new Vector2(textArtifactBonuses.PreferredWidth, textArtifactBonusSize.Y);
        artifactStone.imageIcon.Picture = iconSprite;
        artifactStone.imageIcon.SetNativeSize();
        artifactStone.PlaySpineAnim(level);
    }

    public void SetAlpha(float alpha) => canvasGroup.Alpha = alpha;

    public void SetStoneBoxAlpha(float alpha) => stoneBoxCanvasGroup.Alpha = alpha;
}
