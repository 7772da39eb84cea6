using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class ArtifactWidget
{
    /// <summary>How much larger the stone is than on the list.</summary>
    public const float STONE_SCALE = 2.05f;

    private const float LINES_SCALE = 2.2f;
    private const float LINE_WIDTH = 564f / LINES_SCALE;
    private const float LINES_TOP = 288f;
    private const float LINES_MIDDLE = 408f;

    private static readonly TextStyle lineStyle = TextStyles.Sentence with { FontSize = 27f / LINES_SCALE, Weight = FontWeight.Bold, Color = Palette.Description };

    private static readonly (float X, float Y, float Size)[] sparks = [(-78f, 52f, 1f), (85f, 63f, 1.2f), (102f, -17f, 0.7f), (-96f, -17f, 0.75f), (-39f, 85f, 0.6f), (47f, 96f, 0.65f)];

    private readonly Image ribbon;
    private readonly Image? mythicalPlate;

    /// <summary>A card of 652 x 572 with its stone standing in the upper edge; the node's place is the stone's.</summary>
    public ArtifactWidget()
    {
        canvasGroup = new Image("screens/widgets#panel-paper") { Y = -344f, Size = new(652f, 572f), HitTarget = false };
        canvasGroup.Add(
            new Image("screens/items#cup-large-back") { Scale = new(1.9f), HitTarget = false }.FromTop(326f, 73f),
            artifactRarityLabel = new Label("", TextStyles.Name with { FontSize = 31f, Outline = null }) { Size = new(260f, 40f), Align = Align.Left }.FromTop(174f, 240f),
            artifactQPLoc = new Label("", TextStyles.Caption with { FontSize = 23f }) { Size = new(160f, 34f), Align = Align.Right }.FromTop(396f, 242f),
            artifactQP = new Label("", TextStyles.Gold) { Size = new(124f, 46f), Align = Align.Right }.FromTop(546f, 239f),
            attributeParent = new Node("Attributes") { Scale = new(LINES_SCALE) }.FromTop(326f, LINES_TOP),
            mythicalPlate = new Image(Drawn.Plate(Color.FromHex("3B2A4E"))) { Size = new(584f, 250f), HitTarget = false }.FromTop(326f, 404f));
        // Its numbers are bright.
        mythicalPlate.Add(mythicalArtifactDesc = new Label("", TextStyles.Sentence with { FontSize = 27f, Weight = FontWeight.Bold, Color = Palette.WoodText }) { Size = new(540f, 220f), Wraps = true });
        particlePlayers = [new SpineGraphic(new Figure("StoneChosen") { Scale = Vector3.Zero }).skeletonGraphic];
        selectionParticleParent = new Node("Light") { Active = false };
        selectionParticleParent.Add(selectionOutline = new Image("screens/items#burst") { Scale = new(1f / STONE_SCALE), HitTarget = false }, particlePlayers[0]);
        foreach ((float x, float y, float size) in sparks)
            selectionParticleParent.Add(new Image("screens/items#spark") { At = new(x, y), Scale = new(size / STONE_SCALE), HitTarget = false });
        artifactStone = new ArtifactStone(isLarge: true) { Node = { Scale = new(STONE_SCALE) } };
        artifactStone.Node.Add(selectionParticleParent);
        selectionParticleParent.ToBack();
        artifactHolderRect = new Node("Holder");
        artifactHolderRect.Add(artifactStone.Node);
        artifactSlot = new Node("Slot");
        artifactSlot.Add(
            new Image("screens/items#cup-large-front") { Y = -131f, Scale = new(1.9f), HitTarget = false },
            ribbon = new Image("screens/items#ribbon-name") { Y = -219f, HitTarget = false });
        ribbon.Add(artifactNameLabel = new Label("", TextStyles.Name with { FontSize = 39f }) { Y = 2f, Size = new(580f, 54f) });
        Node.Add(canvasGroup, artifactHolderRect, artifactSlot);
    }

    /// <summary>Few effects fill the card too: the first artifact has only one.</summary>
    private void SpreadLines(int count)
    {
        (float fontSize, float step) = count switch
        {
            1 => (42f, 0f),
            2 => (36f, 76f),
            3 => (32f, 62f),
            _ => (27f, -PanelArtifactsCraft.LINE_STEP * LINES_SCALE),
        };
        attributeParent.Y = -(count > 3 ? LINES_TOP : LINES_MIDDLE - (count - 1) * step / 2f);
        for (int i = 0; i < attributes.Count; i++)
        {
            attributes[i].Resize(LINE_WIDTH, fontSize / LINES_SCALE, fontSize * 1.5f / LINES_SCALE);
            attributes[i].Node.Y = -i * step / LINES_SCALE;
            attributes[i].ShowRule(i > 0 || count > 3);
        }
    }
}
