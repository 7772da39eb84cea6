using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelTrinketsScreen
{
    /// <summary>A hero's own trinket, all of them to choose from, or all of them in the hub.</summary>
    public enum Kind { HERO, CHOICE, COLLECTION }

    private const int EFFECTS = 3;
    private const float SHEET_WIDTH = 788f;
    private const float HEADER = 90f, TAB_BAR = 145f;

    private Image hook;

    public PanelTrinketsScreen() : this(Kind.HERO)
    {
    }

    public PanelTrinketsScreen(Kind kind)
    {
        if (kind == Kind.HERO)
            Node.Add(LayOutHero());
        else
            LayOutCollection(kind);
    }

    /// <summary>The tab that leads here.</summary>
    public GameButton MakeTab()
    {
        buttonTab = UiManager.PageTab();
        buttonTab.Node.Add(lockedTabIcon = new Image("icons/interface#spriteLocked") { Size = new(44f, 44f), HitTarget = false });
        return buttonTab;
    }

    private Node LayOutHero()
    {
        Node page = HeroPage.Make();
        parentNotSelected = new Node("Empty") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Y = -5f, Size = new(820f, 672f) };
        parentNotSelected.Add(
            new Image("screens/items#wall-rail") { HitTarget = false }.FromTop(410f, 87f),
            decorationRect = LayOutDecoration(TextStyles.OnWood with { FontSize = 29f }),
            new Image("screens/wardrobe#trinket-rail") { HitTarget = false }.PivotFromTop(0f, 19f));
        decorationRect.Y = NORMAL_DECORATION_Y;
        parentSelected = new Node("Worn") { Anchor = Anchor.Fill };
        buttonUnequip = new GameButton(Drawn.Button(Palette.Tile), 196f, 78f, TextStyles.Value with { FontSize = 26f }) { Node = { At = new(-276f, 199f) } };
        parentSelected.Add(
            new Image("screens/items#wall-rail") { HitTarget = false }.FromTop(410f, 92f),
            new Image("screens/items#burst") { HitTarget = false, Alpha = 0.7f }.FromTop(410f, 196f),
            new Image("screens/wardrobe#trinket-rail") { HitTarget = false }.PivotFromTop(0f, 24f),
            new Image("screens/wardrobe#trinket-hook") { HitTarget = false }.PivotFromTop(410f, 64f),
            LayOutTag().FromTop(600f, 176f),
            new Image("screens/wardrobe#trinket-cord") { HitTarget = false }.PivotFromTop(562f, 172f),
            (trinketUiSelected = new TrinketUi { Node = { Scale = new(1.5f) } }).Node.FromTop(410f, 190f),
            buttonUnequip.Node,
            Sheet(566f, 73f, new Node("Details")).FromTop(410f, 617f));
        page.Add(parentNotSelected, parentSelected);
        buttonEquip = new GameButton(Drawn.Button(Palette.Info), 196f, 78f, TextStyles.Price with { FontSize = 28f, Outline = Palette.InfoInk });
        LayOutEquip(page, new Vector2(0f, -141f));
        return page;
    }

    /// <summary>A hook on which nothing hangs, and a word about it.</summary>
    private Node LayOutDecoration(TextStyle style)
    {
        var decoration = new Node("Decoration");
        decoration.Add(
            Placing.Decor("screens/items#burst"),
            hook = new Image("screens/wardrobe#lonely-hook") { HitTarget = false },
            trinketBoxIcon = new Image("screens/widgets#chest-trinket") { Scale = new(1.3f), HitTarget = false, Active = false },
            textNotSelected = new Label("", style) { Y = -215f, Size = new(560f, 150f), Wraps = true });
        return decoration;
    }

    private void LayOutCollection(Kind kind)
    {
        sheet = Sheet(749f, 251f, parentSelected = new Node("Selected"));
        parentNotSelected = new Node("Empty") { Anchor = Anchor.Fill };
        parentNotSelected.Add(decorationRect = LayOutDecoration(TextStyles.Sentence with { FontSize = 29f }));
        decorationRect.Y = 60f;
        sheet.Add(parentNotSelected);
        LayOutChosen();
        shelves = new Node("Shelves") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Size = new(820f, 350f) };
        shelves.Add(
            LayOutList().FromTop(410f, 175f),
            new Image("screens/wardrobe#trinket-shelf") { HitTarget = false }.PivotFromTop(0f, 7f),
            new Image("screens/wardrobe#trinket-shelf") { HitTarget = false }.PivotFromTop(0f, 165f));
        if (kind == Kind.CHOICE)
        {
            buttonEquip = Placing.GreenButton(270f, 92f, 31f);
            LayOutEquip(parentSelected, new Vector2(-34f, 237f));
            LayOutCover();
            shelves.Y = -HEADER;
            sheet.Anchor = Anchor.Top;
            sheet.Y = -HEADER - 728f;
        }
        Node.Add(shelves, sheet);
    }

    private void LayOutChosen()
    {
        buttonDestroy = new ButtonUpgradeAnim(256f, 120f) { iconUpType = ButtonUpgradeAnim.IconType.CREDITS, spriteNormal = Drawn.Button(Palette.Info), spriteUpgrade = Drawn.Button(Palette.Info), textOutlineColor = Palette.InfoInk };
        var reward = new Amount(UiData.inst.currencySprites[(int)CurrencyType.SCRAPS], "", TextStyles.Value with { FontSize = 25f });
        textDestroy = reward.Label;
        var plate = new Image(Drawn.Plate(Palette.Paper)) { Size = new(156f, 50f), HitTarget = false };
        plate.Add(reward);
        parentSelected.Add(
            new Image("screens/shop#flash") { Scale = new(0.7f), HitTarget = false }.FromTop(111f, 98f),
            (trinketUiSelected = new TrinketUi { Node = { Scale = new(1.1f) } }).Node.FromTop(111f, 98f),
            LayOutTag().FromTop(274f, 49f),
            buttonDestroy.Node.FromTop(637f, 123f),
            plate.FromTop(637f, 47f));
    }

    // The page lies over the hero's own one, and its way back over that of the sheet.
    private void LayOutCover()
    {
        var cover = new Node("Cover") { Anchor = Anchor.Fill, OffsetMin = new(0f, TAB_BAR), OffsetMax = new(0f, -HEADER), Clips = true };
        cover.Add(new Image(Drawn.Wall(Palette.HeroesWall)) { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f), Y = HEADER, Height = 1640f, Stretches = true });
        buttonCloses = [new GameButton("screens/widgets#button-back") { Node = { Anchor = Anchor.TopLeft, At = new(48f, -36f) } }];
        Node.Add(cover, buttonCloses[0].Node);
    }

    private ScrollView LayOutList()
    {
        buttonSelectTrinkets = [];
        scrollviewContent = new Node("Trinkets") { Anchor = Anchor.FillLeft, Pivot = new(0f, 0.5f) };
        return new ScrollView { Horizontal = true, Vertical = false, Size = new(820f, 335f), Content = scrollviewContent };
    }

    private Image LayOutTag()
    {
        var tag = new Image("screens/wardrobe#trinket-tag") { Size = new(108f, 50f), Rotation = -7f, HitTarget = false };
        tag.Add(textLevel = new Label("", TextStyles.Name with { FontSize = 25f }) { X = 8f, Size = new(78f, 36f) });
        return tag;
    }

    /// <summary>The paper with the trinket's effects, the first of them so far from its upper edge, and the quest below them.</summary>
    private Image Sheet(float height, float firstEffect, Node details)
    {
        const float MIDDLE = SHEET_WIDTH / 2f, APART = 114f;
        var sheet = new Image("screens/widgets#panel-paper") { Size = new(SHEET_WIDTH, height) };
        details.Anchor = Anchor.Fill;
        panelTrinketEffects = new PanelTrinketEffect[EFFECTS];
        for (int i = 0; i < EFFECTS; i++)
        {
            panelTrinketEffects[i] = new PanelTrinketEffect();
            details.Add(panelTrinketEffects[i].Node.FromTop(MIDDLE, firstEffect + i * APART));
        }
        details.Add(selectedTrinketStateParent = LayOutQuest().FromTop(MIDDLE, firstEffect + 385f));
        sheet.Add(details);
        return sheet;
    }

    private Node LayOutQuest()
    {
        // A lesson lifts it out of the sheet, and takes some of the paper along.
        var quest = new ColorBox(Palette.Paper) { Name = "Quest", Size = new(784f, 158f), HitTarget = false };
        Bar bar = new Bar(Palette.FullBar) { Size = new(530f, 42f) }.FromTop(291f, 112f);
        barUpgradeProgress = new Scaler(bar);
        buttonUpgrade = new ButtonUpgradeAnim(198f, 130f) { iconUpType = ButtonUpgradeAnim.IconType.SCRAPS };
        quest.Add(
            new ColorBox(Color.FromHex("EBD3A4")) { Size = new(538f, 3f), HitTarget = false }.FromTop(291f, 2f),
            textUpgradeProgressDesc = new Label("", TextStyles.Value with { FontSize = 27f }) { Size = new(530f, 60f), Align = Align.Left, Wraps = true }.FromTop(291f, 49f),
            bar,
            textUpgradeProgress = new Label("", TextStyles.Bar) { Size = new(300f, 36f) }.FromTop(291f, 112f),
            buttonUpgrade.Node.FromTop(673f, 78f),
            imageMax = Placing.MaxMark().FromTop(673f, 78f));
        return quest;
    }

    private void LayOutEquip(Node parent, Vector2 at)
    {
        Vector2 size = buttonEquip!.Node.Size;
        buttonEquip.Node.At = at;
        buttonCannotEquip = new Image(Drawn.Button(Palette.Cannot)) { Size = size, At = at, HitTarget = false, Active = false };
        buttonCannotEquip.Add(
            textEquip = new Label("", TextStyles.Caption with { FontSize = 20f, Color = Palette.CannotText }) { Y = 18f, Size = new(size.X - 24f, 26f) },
            textEquipTime = new Label("", TextStyles.Value with { FontSize = 27f }) { Y = -8f, Size = new(size.X - 24f, 34f) });
        parent.Add(buttonEquip.Node, buttonCannotEquip);
    }
}
