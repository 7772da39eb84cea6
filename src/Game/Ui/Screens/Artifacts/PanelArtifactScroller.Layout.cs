using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelArtifactScroller
{
    // The list begins below the counter and the two plates; the first row is in sight after every focus.
    private const float HEAD_HEIGHT = 420f;

    private const float TOP_WITH_TABS = 172f, TOP_WITHOUT_TABS = 88f;
    private const float SHELF_BELOW_SLOT = -87f;
    private const float RAIL_BELOW_SHELF = 170f;
    private const int NUM_SLOTS = 40;

    /// <summary>The pot from which a new artifact comes.</summary>
    public Image imageBoiler;

    private readonly Image[] shelves = new Image[NUM_SLOTS / artifactsCollumnCount];

    /// <summary>What hangs on the wall below the last shelf.</summary>
    private readonly Image rail = Placing.Decor("screens/items#wall-rail-violet");
    private float railY;

    public PanelArtifactScroller()
    {
        scrollRect = new ScrollView { Anchor = Anchor.Fill };
        var content = new Node("Content") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f) };
        scrollRect.Content = content;
        artifactsParent = new Node("Artifacts") { Anchor = Anchor.Top, Y = -HEAD_HEIGHT };
        content.Add(LayOutCounter().FromTop(410f, 151f), LayOutQuality(), artifactsParent);
        for (int i = 0; i < shelves.Length; i++)
            artifactsParent.Add(shelves[i] = new Image("screens/items#shelf") { HitTarget = false });
        artifactsParent.Add(rail);
        panelSelectedArtifact = new PanelSelectedArtifact { Node = { Active = false } };
        buttonUnlockSlot = Placing.NewcomerButton(ButtonUpgradeAnim.IconType.CREDITS, 128f, 120f, 29f, 23f);
        noMythicalParent = LayOutLockedPage();
        Node.Add(scrollRect, noMythicalParent, LayOutTabs());
    }

    private Image LayOutCounter()
    {
        var counter = new Image("screens/items#counter") { HitTarget = false };
        craftButton = new ButtonUpgradeAnim(250f, 108f, 37f, 30f);
        buttonInfo = new GameButton("screens/widgets#button-info");
        buttonInfo.Node.Add(new Label("i", TextStyles.Price with { FontSize = 35f, Outline = null }));
        counter.Add(
            imageBoiler = new Image("screens/items#pot") { HitTarget = false }.FromTop(150f, 134f),
            textCraftNewArtifacts = new Label("", TextStyles.OnWood with { FontSize = 29f, Weight = FontWeight.Bold, Outline = Color.FromHex("2A1854") }) { Size = new(410f, 84f), Wraps = true }.FromTop(526f, 66f),
            craftButton.Node.FromTop(526f, 176f),
            buttonInfo.Node.FromTop(738f, 214f));
        imageBoiler.Add(new Bubbles(170f, 46f) { Y = 78f });
        return counter;
    }

    private Node LayOutQuality()
    {
        Node plates = new Node("Quality") { Size = new(788f, 96f) }.FromTop(410f, 346f);
        plates.Add(Plate(194f, out textQpLabel, out textQpAmount), Plate(594f, out textMaxQpLabel, out textMaxQpAmount));
        return plates;
    }

    private static Image Plate(float x, out Label caption, out Label amount)
    {
        Image plate = new Image("screens/widgets#panel-paper") { Size = new(388f, 96f), HitTarget = false }.FromTop(x, 48f);
        plate.Add(
            caption = new Label("", TextStyles.Caption with { FontSize = 20f }) { Size = new(356f, 28f) }.FromTop(194f, 25f),
            amount = new Label("", TextStyles.Value with { FontSize = 40f }) { Size = new(356f, 48f) }.FromTop(194f, 60f));
        return plate;
    }

    private Node LayOutTabs()
    {
        tabButtonsParent = new Node("Tabs") { Anchor = Anchor.Top, Y = -135f, Size = new(820f, 74f) };
        buttonTabRegular = Tab(-205f);
        buttonTabMythical = Tab(205f);
        buttonTabMythical.Node.Add(mythicalTabLockIcon = new Image("icons/interface#spriteLocked") { Size = new(44f, 44f), HitTarget = false });
        tabButtonsParent.Add(
            new ColorBox(Color.FromHex("4B3186")) { Size = new(820f, 74f), HitTarget = false },
            new ColorBox(Palette.Ink) { Size = new(820f, 21f), Y = -35f, HitTarget = false },
            buttonTabRegular.Node, buttonTabMythical.Node,
            new ColorBox(Palette.Paper) { Size = new(820f, 11f), Y = -32f, HitTarget = false },
            new ColorBox(Color.FromHex("DDB57C")) { Size = new(820f, 5f), Y = -40f, HitTarget = false });
        return tabButtonsParent;
    }

    private static GameButton Tab(float x)
    {
        GameButton tab = UiManager.PageTab();
        tab.Node.Anchor = Anchor.Center;
        tab.Node.At = new Vector2(x, 0f);
        tab.Node.Width = 410f;
        return tab;
    }

    private Node LayOutLockedPage()
    {
        var page = new Node("Locked") { Anchor = Anchor.Fill, OffsetMin = Vector2.Zero, OffsetMax = new(0f, -TOP_WITH_TABS), Active = false };
        var sheet = new Image("screens/widgets#panel-paper") { Anchor = Anchor.Top, Y = -340f, Size = new(620f, 420f) };
        sheet.Add(
            new Image("screens/items#cup-empty") { Scale = new(1.5f), HitTarget = false }.FromTop(310f, 150f),
            new Image("icons/interface#spriteLocked") { Size = new(84f, 84f), HitTarget = false }.FromTop(310f, 76f),
            textMythicalHint = new Label("", TextStyles.Sentence with { FontSize = 27f, Weight = FontWeight.Bold }) { Size = new(560f, 150f), Wraps = true }.FromTop(310f, 306f));
        page.Add(sheet);
        return page;
    }
}
