using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelSelectedArtifact
{
    private const float WIDTH = 788f;
    private const float LINES_TOP = 102f;
    private const float BUTTONS_Y = 76f;

    private static readonly Color slate = Color.FromHex("3B2A4E");

    /// <summary>Some of the rarities' colours need a light ground.</summary>
    private readonly Image levelPlate;

    /// <summary>So does the description of a mythical artifact need a dark one: its numbers are bright.</summary>
    private readonly Image descriptionPlate;

    private readonly Color lineColor = Palette.Description;

    /// <summary>Points to the chosen stone.</summary>
    private readonly Image beak;

    public PanelSelectedArtifact()
    {
        var sheet = new Image("screens/widgets#panel-paper") { Name = "Selected", Pivot = new(0.5f, 1f), Size = new(WIDTH, 350f) };
        sheet.Behaviours.Add(this);
        var plate = new Image(Drawn.Plate(slate)) { Anchor = Anchor.Top, Y = -50f, Size = new(748f, 56f), HitTarget = false };
        plate.Add(
            textArtifactName = new Label("", TextStyles.Name with { FontSize = 31f }) { Anchor = Anchor.Left, Pivot = new(0f, 0.5f), At = new(22f, 1f), Size = new(500f, 44f), Align = Align.Left },
            levelPlate = new Image(Drawn.Plate(Palette.Paper)) { Anchor = Anchor.Right, Pivot = new(1f, 0.5f), At = new(-12f, 2f), Size = new(190f, 40f), HitTarget = false },
            textArtifactLevel = new Label("", TextStyles.Name with { FontSize = 27f }) { Anchor = Anchor.Right, Pivot = new(1f, 0.5f), At = new(-18f, 1f), Size = new(178f, 40f) });
        TextStyle line = TextStyles.Sentence with { FontSize = 25f, Weight = FontWeight.Bold, Color = lineColor };
        artifactBonuses = Column(new Label("", line) { Anchor = Anchor.TopLeft, Pivot = new(0f, 1f), At = new(54f, -LINES_TOP), Align = Align.TopLeft });
        textArtifactPercent = Column(new Label("", line with { Weight = FontWeight.Black, Color = Palette.Text })
        {
            Anchor = Anchor.TopRight,
            Pivot = new(1f, 1f),
            At = new(-54f, -LINES_TOP),
            Align = Align.TopRight,
        });
        contentSizeFitter = new LimittedContentSizeFitter();
        artifactBonuses.Behaviours.Add(contentSizeFitter);
        buttonPin = new GameButton("screens/widgets#button-pin");
        buttonPin.Node.Add(iconPinned = new Image("screens/hud#quest-tick") { At = new(30f, -18f), HitTarget = false });
        buttonEnableDisable = new ButtonOnOff();
        buttonReroll = new ButtonUpgradeAnim(212f, 98f, 33f, 27f) { iconUpType = ButtonUpgradeAnim.IconType.MYTHSTONES };
        sheet.Add(
            beak = new Image("screens/items#beak") { Anchor = Anchor.Top, Y = 3f, HitTarget = false },
            plate, descriptionPlate = new Image(Drawn.Plate(slate)) { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Y = 9f - LINES_TOP, HitTarget = false }, artifactBonuses, textArtifactPercent,
            buttonPin.Node.FromBottom(102f, BUTTONS_Y), buttonEnableDisable.Node.FromBottom(112f, BUTTONS_Y),
            buttonReroll.Node.FromBottom(WIDTH - 126f, BUTTONS_Y), (maxedIcon = Placing.MaxMark()).FromBottom(WIDTH - 126f, BUTTONS_Y));
    }

    private static Label Column(Label label)
    {
        label.LineSpacing = 1.16f;
        label.Size = new Vector2(500f, 34f);
        return label;
    }
}
