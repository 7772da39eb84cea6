using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// Places count from the middle of the page, which the table and the cards keep on tall screens too.
public partial class ShopLootpackOpening
{
    private const int GEAR_PLACES = 3;
    private const int COINS = 5;
    private const float CARD_Y = 223f;
    private const float CHEST_Y = -515f;
    private const float ROW_Y = -183f;
    private const float TITLE_Y = -50f;
    private const float PICTURE_Y = 104f;
    private const float LINES_Y = -168f;

    private static readonly Vector2 card = new(452f, 560f);
    private static readonly TextStyle title = TextStyles.Title with { FontSize = 34f, Color = Color.FromHex("6B2E14") };
    private static readonly Color scrapColor = Color.FromHex("FFC104");

    private Node heroRow;
    private Image runeStone;

    /// <summary>On gear that went up a level.</summary>
    private Image levelMark;

    public ShopLootpackOpening()
    {
        Node.Name = "LootpackOpening";
        var ground = new Image("screens/shop#opening");
        gameButton = new GameButton { raycastTarget = ground, deltaScaleOnDown = 0f, allowColorChangeDown = false };
        ground.Behaviours.Add(gameButton);
        canvasGroup = new Node("Group") { Anchor = Anchor.Fill };
        canvasGroup.Add(ground, LayOutChest(), LayOutHeroRow(), LayOutGearCard(), LayOutSmallCard(), LayOutTrinketCard());
        LayOutCoins(canvasGroup);
        panelCurrencySide = new PanelCurrencySide();
        var edge = new Node("SideCurrency") { Anchor = Anchor.TopRight, At = new(14f, -183f) };
        edge.Add(panelCurrencySide.Node);
        canvasGroup.Add(edge);
        Node.Add(canvasGroup);
    }

    private Node LayOutChest()
    {
        chestTransform = new Node("Chest") { Size = Vector2.Zero, Y = CHEST_Y };
        chestSpine = new ChestSpine();
        notificationBadge = new NotificationBadge { maxScale = new(1.9f), Node = { At = new(138f, 100f) } };
        var large = new Node("Large") { Size = Vector2.Zero, Scale = new(1.5f) };
        large.Add(chestSpine.Node);
        chestTransform.Add(large, notificationBadge.Node);
        return chestTransform;
    }

    private Node LayOutHeroRow()
    {
        heroRow = new Image("screens/widgets#panel-wood") { Size = new(476f, 132f), Y = ROW_Y, HitTarget = false };
        imageHeroGearBgs = new Image[GEAR_PLACES];
        imageHeroGears = new Image[GEAR_PLACES];
        imageHeroGearFlashes = new Image[GEAR_PLACES];
        for (int i = 0; i < GEAR_PLACES; i++)
        {
            var at = new Vector2((i - 1) * 148f, 4f);
            heroRow.Add(
                imageHeroGearFlashes[i] = new Image("screens/shop#flash") { At = at, HitTarget = false, Alpha = 0f },
                imageHeroGearBgs[i] = new Image("icons/gear#frame-gear-missing") { At = at, HitTarget = false },
                imageHeroGears[i] = new Image((Picture?)null) { At = at, Size = new(100f, 100f), HitTarget = false });
        }
        heroRow.Add(levelMark = new Image("screens/heroes#upgrade-marker") { Scale = new(1.3f), HitTarget = false, Active = false });
        spritesGearLevelSmall = [.. ((string[])["common", "uncommon", "rare", "epic", "legendary", "mythical"]).Select(level => Pictures.Get("icons/gear#frame-gear-" + level))];
        return heroRow;
    }

    private Node LayOutGearCard()
    {
        spritesGearLevel = [.. Enumerable.Range(0, GearData.NUM_LEVELS).Select(level => Pictures.Get($"screens/shop#card-{level}"))];
        gearParent = new Node("GearCard") { Size = card, Y = CARD_Y };
        gearCanvasGroup = new Node("Group") { Anchor = Anchor.Fill, Rotation = 2f };
        gearEmptyParent = Back(out gearGlowOrnament);
        gearInfoParent = new Node("Front") { Anchor = Anchor.Fill };
        gearInfoParent.Add(
            imageGearBg = new Image(spritesGearLevel[0]) { HitTarget = false },
            imageGear = new Image((Picture?)null) { Size = new(244f, 244f), Y = PICTURE_Y, HitTarget = false },
            textGearName = new Label("", title) { Size = new(372f, 46f), Y = TITLE_Y },
            new ColorBox(Color.FromHex("EBD3A4")) { Size = new(372f, 3f), Y = LINES_Y, HitTarget = false },
            textGearBonus = Lines(Align.Left, -182f, 250f),
            textGearPercent = Lines(Align.Right, 182f, 160f),
            new Image("screens/shop#medallion") { At = new(-198f, 246f), HitTarget = false },
            imageGearHero = new Image((Picture?)null) { At = new(-198f, 252f), Size = new(126f, 126f), HitTarget = false });
        gearCanvasGroup.Add(gearEmptyParent, gearInfoParent);
        gearParent.Add(gearCanvasGroup);
        return gearParent;
    }

    private static Label Lines(Align align, float x, float width) => new("", TextStyles.Value with { FontSize = 28f, Weight = align == Align.Left ? FontWeight.Bold : FontWeight.Black })
    {
        Align = align,
        Pivot = new(align == Align.Left ? 0f : 1f, 0.5f),
        At = new(x, LINES_Y),
        Size = new(width, 110f),
        Wraps = true,
        LineSpacing = 1.5f,
    };

    private static Node Back(out Image glow)
    {
        var back = new Node("Back") { Anchor = Anchor.Fill };
        back.Add(
            glow = new Image("screens/shop#glow") { Anchor = Anchor.Fill, HitTarget = false },
            new Image("screens/shop#card-back") { Anchor = Anchor.Fill, HitTarget = false },
            Placing.Decor("screens/shop#medal"));
        return back;
    }

    private Node LayOutSmallCard()
    {
        spriteRewardCurrencyToken = Pictures.Get("icons/interface#spriteRewardCurrencyToken");
        spriteRewardCurrencyScrap = Pictures.Get("icons/interface#spriteRewardCurrencyScrap");
        spriteRewardCurrencyCredit = Pictures.Get("icons/interface#spriteRewardCurrencyCredit");
        smallCard = new Node("SmallCard") { Size = card, Y = CARD_Y };
        canvasGroupSmallCard = new Node("Group") { Anchor = Anchor.Fill };
        smallCardEmptyParent = Back(out smallCardEmptyGlowOrnament);
        smallCardInfoParent = new Node("Front") { Anchor = Anchor.Fill };
        menuShowCurrencySmallCard = new MenuShowCurrency(TextStyles.Gold with { FontSize = 56f });
        menuShowCurrencySmallCard.Node.Y = -166f;
        var large = new Node("Picture") { Size = Vector2.Zero, Y = PICTURE_Y, Scale = new(1.34f) };
        large.Add(
            runeStone = new Image("icons/runes#frame-rune") { Scale = new(RUNE_SCALE), HitTarget = false },
            imageSmallCardRuneIcon = new Image((Picture?)null) { HitTarget = false });
        smallCardInfoParent.Add(
            Placing.Decor("screens/shop#card-small"),
            large,
            textSmallCard = new Label("", title) { Size = new(372f, 46f), Y = TITLE_Y },
            textSmallCardDesc = new Label("", TextStyles.Sentence with { FontSize = 27f }) { Size = new(360f, 148f), Y = -168f, Wraps = true },
            menuShowCurrencySmallCard.Node);
        canvasGroupSmallCard.Add(smallCardEmptyParent, smallCardInfoParent);
        smallCard.Add(canvasGroupSmallCard);
        return smallCard;
    }

    private Node LayOutTrinketCard()
    {
        trinketCard = new Node("TrinketCard") { Size = card, Y = CARD_Y };
        canvasGroupTrinketCard = new Node("Group") { Anchor = Anchor.Fill };
        trinketCardEmptyParent = Back(out trinketCardEmptyGlowOrnament);
        trinketCardInfoParent = new Node("Front") { Anchor = Anchor.Fill };
        var large = new Node("Picture") { Size = Vector2.Zero, Anchor = Anchor.Top, Y = PICTURE_Y - card.Y / 2f, Scale = new(1.9f) };
        large.Add(
            imageTrinketCardTrinketBg = new Image("screens/shop#flash") { Scale = new(0.74f), HitTarget = false },
            imageTrinketCardTrinketIcon = new Image((Picture?)null) { Size = new(110f, 120f), HitTarget = false });
        trinketCardInfoParent.Add(new Image("screens/shop#card-trinket") { Anchor = Anchor.Fill, HitTarget = false }, large);
        lootpackTrinketCard = new LootPackTrinketCard(trinketCard);
        textTrinketCard = lootpackTrinketCard.newTrinketLabel;
        trinketCardInfoParent.Add(lootpackTrinketCard.attributeParent, textTrinketCard);
        canvasGroupTrinketCard.Add(trinketCardEmptyParent, trinketCardInfoParent);
        trinketCard.Add(canvasGroupTrinketCard);
        return trinketCard;
    }

    private void LayOutCoins(Node group)
    {
        spriteCurrencyScrap = Pictures.Get("icons/interface#spriteCurrencyScrap");
        lootSimples = new Image[COINS];
        lootSimpleSubs = new Image[COINS];
        for (int i = 0; i < COINS; i++)
        {
            var at = new Vector2((i - 2) * 78f, -9f * (i - 2) * (i - 2));
            lootSimpleSubs[i] = new Image(spriteCurrencyScrap) { At = at, HitTarget = false, Color = Color.White.WithAlpha(0f) };
            lootSimples[i] = new Image(spriteCurrencyScrap) { At = at, HitTarget = false, Rotation = 14f * i, Scale = new(1.2f) };
        }
        foreach (Image coin in (IEnumerable<Image>)[.. lootSimpleSubs, .. lootSimples])
            group.Add(coin);
        group.Add(textLootSimpleCount = new Label("", TextStyles.Price with { FontSize = 68f, Color = scrapColor }) { Size = new(300f, 80f), Y = -84f });
    }

    // Everything moves between the places that it was given here.
    private void RememberPlaces()
    {
        lootFirstPos = chestTransform.At;
        (gearGoalPos, gearGoalScale, heroGearScale) = (gearParent.At, gearParent.ScaleX, imageHeroGears[0].ScaleX);
        (smallCardFirstPos, trinketCardFirstPos, lootSimpleTextPos) = (smallCard.At, trinketCard.At, textLootSimpleCount.At);
        lootSimpleGoalPos = [.. lootSimples.Select(coin => coin.At)];
        lootSimpleGoalRot = [.. lootSimples.Select(coin => coin.Rotation)];
        lootSimpleGoalScale = [.. lootSimples.Select(coin => coin.ScaleX)];
    }
}
