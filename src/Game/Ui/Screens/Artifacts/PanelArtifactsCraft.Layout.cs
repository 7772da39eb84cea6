using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelArtifactsCraft
{
    /// <summary>The middle of the canvas that the places below were drawn on.</summary>
    private const float MIDDLE = 729f;

    /// <summary>Grows and shrinks with the button, which minds its own size.</summary>
    private readonly Node selectPlace;

    private readonly TappingHand hand = new() { Y = MIDDLE - 1052f, Active = false };

    public PanelArtifactsCraft()
    {
        imageBg = new Image("screens/items#lab");
        alchemistSpine = new AlchemistSpine { skeletonGraphic = { Y = MIDDLE - 926f }, hands = { Y = MIDDLE - 926f } };
        imageBoiler = new Image("screens/items#pot") { Scale = new(1.67f), HitTarget = false };
        imageBoiler.Add(new Bubbles(170f, 60f) { Y = 78f });
        boilerGoalPos = new Vector2(0f, MIDDLE - 1062f);
        // Below the lower edge of the tallest canvas too.
        barBeginPos = new Vector2(0f, MIDDLE - 1640f);
        // Eight taps fill it, and it waits for people who tap slowly.
        scaleDecPerTap = 0.125f;
        scaleIncPerSec = 0.05f;
        craftedArtifactWidget = new ArtifactWidget { Node = { Y = MIDDLE - 526f } };
        artifactAppearPos = new Vector2(0f, -374f);
        artifactMiddlePos = new Vector2(0f, -114f);
        artifactAppearScale = 0.3f;
        artifactMiddleScale = 1.3f;
        gameButton = new GameButton(null, 820f, 1640f) { deltaScaleOnDown = 0f };
        selectButton = new GameButton(Pictures.Get("screens/widgets#button-go"), 300f, 108f, TextStyles.Price with { FontSize = 44f, Outline = Palette.BuyInk })
        {
            allowColorChangeInteractable = false,
        };
        selectPlace = new Node("Select") { Y = MIDDLE - 1240f, Children = { selectButton.Node } };
        newArtifactWarningParent = new Image("screens/widgets#ribbon-gold") { Y = MIDDLE - 250f, Size = new(540f, 92f), Rotation = 2f, HitTarget = false };
        newArtifactWarningParent.Add(newArtifactWarning = new Label("", TextStyles.Title with { FontSize = 42f, Color = Palette.LevelUpInk }) { Y = 3f, Size = new(430f, 56f) });
        Node.Add(
            imageBg, alchemistSpine.Node, imageBoiler, alchemistSpine.hands, hand, LayOutBar(),
            craftedArtifactWidget.Node, newArtifactWarningParent, gameButton.Node, selectPlace);
    }

    private Image LayOutBar()
    {
        imageBar = new Image("screens/items#bar-frame") { Y = MIDDLE - 1336f, HitTarget = false };
        var brew = new Bar(Color.FromHex("D66BFF")) { Size = new(576f, 42f) };
        bar = new Scaler(brew);
        imageBar.Add(
            brew.FromTop(314f, 41f),
            new Image("screens/items#surprise") { Rotation = -6f, HitTarget = false }.FromTop(644f, 32f),
            new Label("?", TextStyles.Title with { FontSize = 50f, Color = Color.FromHex("F6E9FF"), Outline = Color.FromHex("3B2344") }).FromTop(644f, 33f));
        return imageBar;
    }
}
