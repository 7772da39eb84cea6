using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelArtifactsInfo
{
    private const float WIDTH = 696f;
    private const float SHADE = 28f;
    private const int SHADES = 7;
    private const float STROKE_END = 304f;
    private const float CAPTION_START = -272f;

    private static readonly Color colorName = Color.FromHex("F4E9D8");
    private static readonly Color colorFull = Color.FromHex("FFC531");
    private static readonly Color colorDisabled = Color.FromHex("93A3A3");
    private static readonly Color colorHeader = Color.FromHex("FFE15A");

    /// <summary>From each caption to the edge.</summary>
    private readonly ColorBox[] strokes = new ColorBox[signs.Length];

    private static readonly string[] signs = ["HERO", "RING", "UTILITY", "GOLD", "ENERGY", "HEALTH", "QualityPoint"];

    private static readonly (string Stone, string Sign, float X, float Y)[] basket =
        [("1", "HERO", -92f, 36f), ("3", "GOLD", -38f, 66f), ("0", "UTILITY", 44f, 60f), ("2", "HEALTH", 98f, 36f), ("4", "RING", 0f, 22f)];

    public PanelArtifactsInfo()
    {
        var frame = new PopupFrame(784f, 1336f, 470f) { Y = -31f };
        (textHeader, buttonClose) = (frame.Title, frame.CloseButton!);
        frame.Add(
            Placing.Decor("screens/wardrobe#basket-table").PivotFromTop(36f, 58f),
            LayOutBasket().FromTop(392f, 198f),
            LayOutPaper(out textQP, out textNumTotalQualityPoints).FromTop(128f, 165f),
            LayOutPaper(out textQPMaxPerArtifact, out textNumMaxQualityPoints).FromTop(656f, 165f),
            new Image("screens/wardrobe#panel-chalk") { Size = new(720f, 952f), HitTarget = false }.FromTop(392f, 804f),
            (scroll = new ScrollView { Size = new(WIDTH, 920f), Content = LayOutList() }).FromTop(392f, 800f));
        for (int i = 0; i < SHADES; i++)
            frame.Add(new ColorBox(Color.FromHex("182222").WithAlpha(0.12f * i)) { Size = new(WIDTH, SHADE / SHADES), HitTarget = false }.FromTop(392f, 1260f - SHADE + (i + 0.5f) * SHADE / SHADES));
        Node.Add(new Backdrop(), frame);
    }

    private static Node LayOutBasket()
    {
        var node = new Node("Basket") { Scale = new(0.88f) };
        node.Add(AroundOrigin("screens/wardrobe#basket-back"));
        foreach ((string stone, string sign, float x, float y) in basket)
        {
            Image egg = Placing.Decor("screens/items#stone-" + stone);
            egg.At = new Vector2(x, y);
            egg.Add(new Image("icons/artifacts#" + sign) { Y = 8f, Scale = new(0.76f), HitTarget = false });
            node.Add(egg);
        }
        node.Add(AroundOrigin("screens/wardrobe#basket-front"));
        return node;
    }

    private static Image AroundOrigin(string name)
    {
        Image image = Placing.Decor(name);
        image.At = new Vector2(image.Picture!.Box.MidX, -image.Picture.Box.MidY);
        return image;
    }

    private static Image LayOutPaper(out Label caption, out Label number)
    {
        var paper = new Image("screens/widgets#panel-paper") { Size = new(168f, 150f), HitTarget = false };
        paper.Add(
            (caption = new Label("", TextStyles.Caption with { FontSize = 28f }) { Size = new(234f, 96f), Scale = new(0.667f), Wraps = true }).FromTop(84f, 46f),
            (number = new Label("", TextStyles.Gold with { FontSize = 38f }) { Size = new(150f, 50f) }).FromTop(84f, 108f));
        return paper;
    }

    private Node LayOutList()
    {
        var content = new Node("List") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f) };
        content.Add(attributeParent = new Node("Attributes") { Anchor = Anchor.Top, At = new(10f, 192f) });
        attributeLists = new Node[signs.Length];
        textAttributeLists = new Label[signs.Length];
        for (int i = 0; i < signs.Length; i++)
        {
            attributeLists[i] = new Node("Header");
            attributeLists[i].Add(
                new Image("icons/artifacts#" + signs[i]) { At = new(-312f, -40f), Size = new(66f), HitTarget = false },
                textAttributeLists[i] = new Label("", TextStyles.Title with { FontSize = 34f, Color = colorHeader }) { At = new(-22f, -40f), Size = new(500f, 46f), Align = Align.Left });
            attributeLists[i].Add(strokes[i] = new ColorBox(Color.White.WithAlpha(0.25f)) { Pivot = new(1f, 0.5f), At = new(STROKE_END, -40f), Height = 2f, HitTarget = false });
            attributeParent.Add(attributeLists[i]);
        }
        attributeLines = new ArtifactAttributeLine[Enum.GetValues<ArtifactEffectType>().Length];
        for (int i = 0; i < attributeLines.Length; i++)
            attributeParent.Add(attributeLines[i] = new ArtifactAttributeLine());
        return content;
    }
}
