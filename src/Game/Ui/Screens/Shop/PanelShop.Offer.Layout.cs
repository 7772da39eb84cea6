using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// The stall of the special offer: the merchant leans over the counter, beside what he sells.
public partial class PanelShop
{
    private const float OFFER_HEIGHT = 300f;
    private const float COUNTER = 224f;
    private const float GOODS_X = 392f;
    private const float RIGHT = 770f;

    private Node trinketStar;
    private Label textTrinketBoxes;

    private static readonly Color noteText = Color.FromHex("FFE3B0");

    private void LayOutOffer(Node section)
    {
        ShopBackgroundDefault = Pictures.Get("screens/shop#offer-ground");
        shopBackgroundFlipped = Pictures.Get("screens/shop#offer-ground-night");
        normalGoblin = Pictures.Get("screens/shop#merchant-sells");
        xmasGoblin = Pictures.Get("screens/shop#merchant-feast");
        normalTitle = Pictures.Get("screens/shop#sign");
        xmasTitle = Pictures.Get("screens/shop#sign-feast");
        (colorGreen, colorBlue) = (Palette.Buy, Palette.Info);
        buttonShopPack = new GameButton(ShopBackgroundDefault) { deltaScaleOnDown = -0.04f, allowColorChangeDown = false };
        imageShopPack = buttonShopPack.raycastTarget;
        LayOutGoods(imageShopPack);
        imageShopPack.Add(
            offerGoblin = new Image(normalGoblin) { HitTarget = false }.FromTop(145f, COUNTER - 111f),
            offerTitleImage = new Image(normalTitle) { HitTarget = false }.FromTop(398f, -2f),
            textTitle1 = new Label("", TextStyles.OnWood with { FontSize = 28f }) { Size = new(262f, 38f) }.FromTop(398f, -4f),
            LayOutTime(),
            LayOutPrice(),
            textShopPackTitle = new Label("", TextStyles.OnWood with { FontSize = 32f }) { Anchor = Anchor.TopLeft, Height = 44f },
            LayOutNote());
        section.Add(imageShopPack.FromTop(MIDDLE, OFFER_HEIGHT / 2f));
    }

    private void LayOutGoods(Node stall)
    {
        shopPackStarter = Goods("starter");
        shopPackRune = Goods("runes");
        shopPackXmas = Goods("feast");
        shopPackBigGem = Goods("banquet");
        shopPackBigGem.Scale = new Vector3(1.16f);
        shopPackBigGem.At += new Vector2(-104f, 12f);
        shopPackRiftPack = Goods("rift");
        shopPackToken = Group(("icons/interface#spriteUnlockTokens", -86f, 66f, 0.8f), ("icons/interface#spriteUnlockTokens", 86f, 66f, 0.8f), ("icons/interface#spriteUnlockTokens", 0f, 82f, 1.08f));
        shopPackCurrency = Group(("icons/interface#spriteUnlockScraps", -92f, 70f, 0.9f), ("icons/interface#spriteUnlockTokens", 92f, 70f, 0.9f), ("icons/interface#spriteUnlockCredits", 0f, 84f, 1f));
        shopPackTrinkets = Group(("screens/widgets#chest-trinket", -72f, 62f, 0.6f), ("screens/widgets#chest-trinket", 72f, 62f, 0.6f), ("screens/widgets#chest-trinket", 0f, 74f, 0.82f));
        shopPackThreePijama = new Image("screens/shop#offer-pajamas") { HitTarget = false }.FromTop(GOODS_X - 70f, 112f);
        offerPijamas1 = new Image("screens/shop#pajamas-1") { HitTarget = false, Rotation = 3f }.FromTop(GOODS_X - 200f, 120f);
        offerPijamas2 = new Image("screens/shop#pajamas-2") { HitTarget = false, Rotation = -3f }.FromTop(GOODS_X + 58f, 120f);
        var flame = new Figure("OfferFire") { Scale = new(1.3f, 1.45f, 1f), HitTarget = false };
        flame.Play("animation", loop: true);
        offerFirtPackFire = new Node("Fire") { Size = Vector2.Zero }.FromTop(GOODS_X, COUNTER);
        offerFirtPackFire.Add(flame);
        Image star = Star(GOODS_X + 76f, out signText);
        Image tag = new Image("screens/shop#tag") { HitTarget = false, Rotation = 5f }.FromTop(GOODS_X - 262f, 96f);
        tag.Add(tagText = new Label("", TextStyles.Value with { FontSize = 22f }) { Size = new(124f, 32f), X = 16f });
        shopPackBigGemOverlap = new Node("Overlap") { Anchor = Anchor.Fill };
        shopPackBigGemOverlap.Add(star, tag);
        trinketStar = Star(GOODS_X + 116f, out textTrinketBoxes);
        stall.Add(
            shopPackStarter, shopPackRune, shopPackToken, shopPackCurrency, shopPackTrinkets, shopPackXmas, shopPackThreePijama, offerPijamas1, offerPijamas2,
            shopPackBigGem, offerFirtPackFire, shopPackRiftPack, Placing.Decor("screens/shop#offer-counter"),
            shopPackBigGemOverlap, trinketStar);
    }

    private static Image Star(float x, out Label text)
    {
        Image star = Placing.Decor("screens/shop#star").FromTop(x, COUNTER - 34f);
        star.Add(text = new Label("", TextStyles.Price with { FontSize = 38f, Outline = Color.FromHex("7A1030") }) { Size = new(76f, 46f), Rotation = -8f });
        return star;
    }

    private static Node Goods(string picture) => new Image("screens/shop#offer-" + picture) { HitTarget = false }.FromTop(GOODS_X, COUNTER - 78f);

    // Their feet stand behind the counter's edge.
    private static Node Group(params (string Picture, float X, float Height, float Scale)[] things)
    {
        Node group = new Node("Goods") { Size = Vector2.Zero }.FromTop(GOODS_X, COUNTER);
        foreach ((string picture, float x, float height, float scale) in things)
            group.Add(new Image(picture) { Scale = new(scale), At = new(x, height), HitTarget = false });
        return group;
    }

    private Node LayOutTime()
    {
        timeBg = new Image("screens/widgets#panel-top-plate") { Anchor = Anchor.TopLeft, Pivot = new(1f, 0.5f), At = new(RIGHT, -52f), Size = new(284f, 64f), HitTarget = false };
        timeBg.Add(
            new Image("screens/shop#clock") { Anchor = Anchor.Left, At = new(39f, 2f), HitTarget = false },
            textShopPackTime = new Label("", TextStyles.Value with { FontSize = 25f }) { Anchor = Anchor.Left, At = new(74f, 2f), Pivot = new(0f, 0.5f), Align = Align.Left });
        return timeBg;
    }

    private Node LayOutPrice()
    {
        imageShopPackBuy = new Image(Drawn.Button(colorBlue)) { Size = new(218f, 104f), HitTarget = false }.FromTop(661f, 156f);
        TextStyle style = TextStyles.Price with { FontSize = 40f, Outline = Palette.Outline(Palette.Info) };
        currencyShopPackPrice = new MenuShowCurrency(style) { Node = { Y = 5f } };
        imageShopPackBuy.Add(
            currencyShopPackPrice.Node,
            textShopPackPrice = new Label("", style with { FontSize = 30f, Outline = Palette.Outline(Palette.Buy) }) { Size = new(190f, 50f), Y = 5f });
        return imageShopPackBuy;
    }

    private Node LayOutNote()
    {
        bgShopPackDesc = new Image("screens/shop#note") { Anchor = Anchor.TopLeft, Pivot = new(1f, 0.5f), At = new(RIGHT, -264f), Size = new(200f, 40f), HitTarget = false };
        bgShopPackDesc.Add(textShopPackDesc = new Label("", TextStyles.Caption with { FontSize = 21f, Color = noteText }) { Height = 30f });
        return bgShopPackDesc;
    }
}
