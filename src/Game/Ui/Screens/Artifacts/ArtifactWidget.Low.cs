using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// The low card: two of them fit on the screen, to choose from.
public partial class ArtifactWidget
{
    /// <summary>How much larger the stone is than on the list.</summary>
    public const float LOW_STONE_SCALE = 1.22f;

    private const float LINES_WIDTH = 490f;
    private const float LINE_HEIGHT = 22f;
    private const int FEW_LINES = 5;

    private static readonly (float X, float Y, float Size)[] lowSparks = [(-82f, 52f, 0.85f), (84f, 60f, 1f), (-84f, -42f, 0.65f), (86f, -36f, 0.6f)];

    /// <summary>Tells the fresh artifact from the old one.</summary>
    public readonly Label? caption;

    /// <summary>A card of 760 x 322; the node's place is its middle.</summary>
    private ArtifactWidget(GameButton card)
    {
        button = card;
        canvasGroup = new Node("Card");
        selectionParticleParent = new Node("Light") { Active = false }.FromTop(121f, 102f);
        selectionParticleParent.Add(new Image("screens/items#burst") { Scale = new(0.46f), HitTarget = false });
        foreach ((float x, float y, float size) in lowSparks)
            selectionParticleParent.Add(new Image("screens/items#spark") { At = new(x, y), Scale = new(size), HitTarget = false });
        particlePlayers = [];
        card.Node.Add(
            selectionParticleParent,
            new Image("screens/items#cup-large-back") { Scale = new(LOW_STONE_SCALE), HitTarget = false }.PivotFromTop(121f, 140f),
            ribbon = new Image(Drawn.Flag(Color.White)) { Size = new(502f, 58f), HitTarget = false }.FromTop(495f, 43f),
            artifactRarityLabel = new Label("", TextStyles.Name with { FontSize = 26f, Outline = null }) { Size = new(240f, 34f), Align = Align.Left }.FromTop(372f, 98f),
            artifactQPLoc = new Label("", TextStyles.Caption with { FontSize = 21f }) { Size = new(140f, 30f), Align = Align.Right }.FromTop(598f, 100f),
            artifactQP = new Label("", TextStyles.Gold with { FontSize = 33f }) { Size = new(64f, 42f), Align = Align.Right }.FromTop(708f, 97f),
            attributeParent = new Node("Attributes").FromTop(495f, 133f),
            caption = new Label("", TextStyles.Sentence with { FontSize = 21f, Weight = FontWeight.Bold, Color = Color.FromHex("5A3E78") }) { Size = new(200f, 34f) }.FromTop(121f, 255f));
        ribbon.Add(artifactNameLabel = new Label("", TextStyles.Name with { FontSize = 30f }) { At = new(-12f, 1f), Size = new(440f, 42f), Align = Align.Left });
        canvasGroup.Add(selectionOutline = new Image("screens/wardrobe#artifact-card-chosen") { HitTarget = false }, card.Node);
        artifactStone = new ArtifactStone(isLarge: true) { Node = { Y = -136f } };
        artifactHolderRect = new Node("Holder") { At = new(-259f, 225f), Scale = new(LOW_STONE_SCALE) };
        artifactHolderRect.Add(artifactStone.Node);
        artifactSlot = new Node("Slot") { Size = new(760f, 322f) };
        artifactSlot.Add(new Image("screens/items#cup-large-front") { Scale = new(LOW_STONE_SCALE), HitTarget = false }.PivotFromTop(121f, 140f));
        Node.Add(canvasGroup, artifactHolderRect, artifactSlot);
    }

    public static ArtifactWidget CreateLow() => new(new GameButton("screens/wardrobe#artifact-card-low") { deltaScaleOnDown = 0f });

    /// <summary>Many effects stand closer and smaller.</summary>
    private void FitLines(int count)
    {
        (float scale, float fontSize, float top) = count > FEW_LINES ? (1.25f, 16.8f, 128f) : (1.59f, 15.1f, 133f);
        attributeParent.Scale = new Vector3(scale);
        attributeParent.Y = -top;
        foreach (ArtifactAttributeLabel line in attributes)
            line.Resize(LINES_WIDTH / scale, fontSize, LINE_HEIGHT);
    }
}
