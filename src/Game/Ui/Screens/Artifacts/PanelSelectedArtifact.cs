using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>What the chosen artifact does. It opens between the rows, below its stone.</summary>
public partial class PanelSelectedArtifact : VhoBehaviour
{
    public static readonly Color MythicalArtifactLevelTextColor = Color.White;
    public static readonly Color RegularArtifactNameTextColor = Color.White;

    private const float FRAME_HEIGHT = 250f;
    private const float DESCRIPTION_WIDTH = 670f;

    public Label textArtifactName, textArtifactLevel;

    /// <summary>One line an effect: its name on the left, its amount on the right.</summary>
    public Label artifactBonuses, textArtifactPercent;

    /// <summary>Raises a mythical artifact and changes any other.</summary>
    public ButtonUpgradeAnim buttonReroll;

    public Node maxedIcon;
    public ButtonOnOff buttonEnableDisable;
    public LimittedContentSizeFitter contentSizeFitter;
    public GameButton buttonPin;
    public Image iconPinned;

    private Artifact? shown;

    public void SetArtifactInfo(Artifact artifact)
    {
        // Looking at another artifact switches nothing.
        if (shown != artifact)
            buttonEnableDisable.wasOn = artifact.IsEnabled();
        shown = artifact;
        float bonuses = artifact.IsLegendaryPlus() ? SetMythical(artifact) : SetRegular(artifact);
        Node.Height = bonuses + FRAME_HEIGHT;
    }

    /// <summary>Turns the beak to the stone, wherever it stands in its row.</summary>
    public void PointTo(float x) => beak.X = x;

    private float SetMythical(Artifact artifact)
    {
        contentSizeFitter.horizontalFit = LimittedContentSizeFitter.FitMode.Unconstrained;
        contentSizeFitter.verticalFit = LimittedContentSizeFitter.FitMode.PreferredSize;
        artifactBonuses.Wraps = true;
        artifactBonuses.Width = DESCRIPTION_WIDTH;
        artifactBonuses.Text = artifact.effects[0].GetStringSelf();
        artifactBonuses.Color = Palette.WoodText;
        textArtifactPercent.Enabled = false;
        buttonReroll.textDown.Text = LM.Get("UI_UPGRADE");
        SetHead(artifact.GetName(), Palette.Rarity[artifact.GetLevel()], artifact.GetMythicalLevelString(), MythicalArtifactLevelTextColor);
        bool isMaxed = artifact.IsLegendaryPlusMaxRanked();
        maxedIcon.Active = isMaxed;
        buttonReroll.Node.Active = !isMaxed;
        buttonEnableDisable.Node.Active = artifact.CanBeDisabled();
        buttonEnableDisable.isOn = artifact.IsEnabled();
        float height = artifactBonuses.Height = artifactBonuses.PreferredHeight;
        descriptionPlate.Active = true;
        descriptionPlate.Size = new Vector2(DESCRIPTION_WIDTH + 44f, height + 18f);
        return height;
    }

    private float SetRegular(Artifact artifact)
    {
        contentSizeFitter.horizontalFit = LimittedContentSizeFitter.FitMode.PreferredSize;
        contentSizeFitter.verticalFit = LimittedContentSizeFitter.FitMode.Unconstrained;
        artifactBonuses.Wraps = descriptionPlate.Active = false;
        artifactBonuses.Color = lineColor;
        artifactBonuses.Text = string.Join('\n', artifact.effects.Select(effect => effect.GetStringSelf()));
        artifactBonuses.Width = artifactBonuses.PreferredWidth;
        textArtifactPercent.Enabled = true;
        textArtifactPercent.Text = string.Join('\n', artifact.effects.Select(effect => effect.GetAmountString()));
        buttonReroll.textDown.Text = LM.Get("UI_ARTIFACTS_REROLL");
        int level = artifact.GetLevel();
        SetHead(artifact.GetName(), RegularArtifactNameTextColor, UiManager.LevelString(level), UiManager.colorHeroLevels[level]);
        maxedIcon.Active = buttonEnableDisable.Node.Active = false;
        buttonReroll.Node.Active = true;
        float height = textArtifactPercent.Height = textArtifactPercent.PreferredHeight;
        artifactBonuses.Height = height + 10f;
        return height;
    }

    private void SetHead(string name, Color nameColor, string level, Color levelColor)
    {
        textArtifactName.Text = name;
        textArtifactName.Color = nameColor;
        textArtifactLevel.Text = level;
        textArtifactLevel.Color = levelColor;
        levelPlate.Active = levelColor != Color.White;
        textArtifactLevel.Outline.Enabled = textArtifactLevel.Shadow.Enabled = !levelPlate.Active;
    }
}
