using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelNewArtifact
{
    private const float STONE_SCALE = 1.22f;

    /// <summary>A card of 760 x 440; the node's place is its middle.</summary>
    public PanelNewArtifact()
    {
        canvasGroup = imageBg = new Image("screens/widgets#panel-paper") { Size = new(760f, 440f), HitTarget = false };
        buttonSelect = Placing.GreenButton(300f, 84f, 34f);
        var band = new Image(Drawn.Flag(Color.FromHex("3B2A4E"))) { Size = new(502f, 58f), HitTarget = false };
        band.Add(textArtifactName = new Label("", TextStyles.Name with { FontSize = 30f }) { At = new(-12f, 1f), Size = new(440f, 42f), Align = Align.Left });
        TextStyle line = TextStyles.Sentence with { FontSize = 21f, Weight = FontWeight.Bold, Color = Palette.Description };
        imageBg.Add(
            band.FromTop(495f, 45f),
            textArtifactLevel = new Label("", TextStyles.Name with { FontSize = 26f, Outline = null }) { Size = new(240f, 34f), Align = Align.Left }.FromTop(372f, 98f),
            textQP = new Label("", TextStyles.Caption with { FontSize = 21f }) { Size = new(140f, 30f), Align = Align.Right }.FromTop(598f, 100f),
            textQuality = new Label("", TextStyles.Gold with { FontSize = 33f }) { Size = new(64f, 42f), Align = Align.Right }.FromTop(708f, 97f),
            textArtifactBonuses = new Label("", line) { Pivot = new(0f, 1f), Align = Align.TopLeft, MaxFontSize = line.FontSize }.FromTop(250f, 126f),
            textArtifactPercent = new Label("", line with { Weight = FontWeight.Black, Color = Palette.Text })
            {
                Pivot = new(1f, 1f),
                Size = new(240f, textArtifactBonusSize.Y),
                Align = Align.TopRight,
            }.FromTop(740f, 126f),
            textTitle = new Label("", TextStyles.Sentence with { FontSize = 21f, Weight = FontWeight.Bold, Color = Color.FromHex("5A3E78") }) { Size = new(200f, 34f) }.FromTop(121f, 268f),
            buttonSelect.Node.FromTop(590f, 374f));
        artifactStone = new ArtifactStone(isLarge: true);
        stoneBoxCanvasGroup = new Node("Cup");
        stoneBoxCanvasGroup.Add(new Image("screens/items#cup-large-front") { Y = -38f / STONE_SCALE, HitTarget = false });
        imageStoneHolder = new Node("StoneBox");
        imageStoneHolder.Add(artifactStone.Node, stoneBoxCanvasGroup);
        Node.Add(imageBg, new Node("Left") { At = new(-259f, 66f), Scale = new(STONE_SCALE), Children = { imageStoneHolder } });
    }
}
