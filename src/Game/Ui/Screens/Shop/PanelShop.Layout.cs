using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelShop
{
    private const float WIDTH = 820f;
    private const float MIDDLE = WIDTH / 2f;
    private const float AWNING = 78f;
    private const float COLUMN = 264f;
    private const float ROW = 276f;

    private static readonly (string Picture, float Scale)[] gemPacks =
        [("gems-0", 0.95f), ("gems-1", 0.86f), ("gems-2", 0.74f), ("gems-3", 0.66f), ("gems-4", 0.62f)];

    public PanelShop()
    {
        Node.Name = "Shop";
        Node.Behaviours.Add(childrenContentSizeFitter = new ChildrenContentSizeFitter { yOffset = 0f });
        Node.Add(
            parentGemPacks = Section("Gems", 640f, LayOutGems),
            parentRiftPack = Section("RiftPacks", 354f, LayOutRiftPacks),
            parentTrinketPack = Section("Trinkets", 276f, LayOutDrawers),
            parentLootpacks = Section("Lootpacks", 354f, LayOutLootpacks),
            parentSpecialOffer = Section("Offer", 322f, LayOutOffer));
    }

    // The page's height follows the sections, not what hangs in them.
    private static Node Section(string name, float height, Action<Node> layOut)
    {
        var section = new Node(name) { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Size = new(WIDTH, height) };
        var goods = new Node("Goods") { Anchor = Anchor.Fill, Behaviours = { new DoNotCountInSizeFitter() } };
        section.Add(goods);
        layOut(goods);
        return section;
    }

    private static Label Awning(Node section, string picture)
    {
        Label title = new Label("", TextStyles.OnWood with { FontSize = 31f }) { Size = new(250f, 40f) }.FromTop(MIDDLE, 16f);
        section.Add(
            new Image(picture) { HitTarget = false }.FromTop(MIDDLE, 31f),
            new Image("screens/widgets#sign-wood") { Size = new(280f, 50f), HitTarget = false }.FromTop(MIDDLE, 18f),
            title);
        return title;
    }

    private static T Place<T>(Node section, T tile, int column, float top) where T : VhoBehaviour
    {
        section.Add(tile.Node.FromTop(MIDDLE + (column - 1) * COLUMN, top + MerchantItem.HEIGHT / 2f));
        return tile;
    }

    private static MerchantItem Tile(string picture, float scale, string spot)
    {
        var tile = new MerchantItem { imageDisc = { Color = Color.FromHex(spot) }, outlineOutOfReach = null };
        tile.imageItem.Picture = Pictures.Get(picture);
        tile.imageItem.SetNativeSize();
        tile.imageItem.Scale = new Vector3(scale);
        ButtonUpgradeAnim price = tile.buttonUpgradeAnim;
        price.dontChangeSprites = false;
        price.iconUpType = ButtonUpgradeAnim.IconType.NONE;
        price.spriteNormal = price.spriteUpgrade = UiData.inst.shopGreenButton;
        price.spriteNotInteractable = price.spriteLevelUp = Pictures.Get("screens/widgets#button-off");
        price.changeColorAtLevelUp = false;
        return tile;
    }

    // A brown face with the time that is left.
    private static MerchantItem Waiting(MerchantItem tile)
    {
        tile.outlineOutOfReach = Palette.WoodInk;
        tile.buttonUpgradeAnim.spriteNotInteractable = UiData.inst.spriteShopBrownButton;
        tile.buttonUpgradeAnim.textUpDisabledColor = tile.buttonUpgradeAnim.textDownDisabledColor = Color.FromHex("FFE3C4");
        return tile;
    }

    private void LayOutLootpacks(Node section)
    {
        textTitle0 = Awning(section, "screens/widgets#awning-blue");
        shopLootPacks =
        [
            Place(section, Waiting(Tile("screens/widgets#chest-common", 0.56f, "FFD98A")), 0, AWNING),
            Place(section, Tile("screens/widgets#chest-rare", 0.62f, "A9E2FF"), 1, AWNING),
            Place(section, Tile("screens/widgets#chest-epic", 0.60f, "D9B8F7"), 2, AWNING),
        ];
        shopLootPacks[1].buttonUpgradeAnim.iconUpType = shopLootPacks[2].buttonUpgradeAnim.iconUpType = ButtonUpgradeAnim.IconType.CREDITS;
    }

    private void LayOutDrawers(Node section)
    {
        panelTrinket = Place(section, Tile("screens/widgets#chest-trinket", 0.55f, "FFC6DC"), 0, 0f);
        panelMineToken = Place(section, Drawer("DDF08A"), 1, 0f);
        panelMineScrap = Place(section, Drawer("E2D6E8"), 2, 0f);
        rectTransformLocked = [new Image("screens/mode#crate") { HitTarget = false }, new Image("screens/mode#crate") { HitTarget = false }];
        section.Add(rectTransformLocked[0].FromTop(MIDDLE, 131f), rectTransformLocked[1].FromTop(MIDDLE + COLUMN, 131f));
    }

    private static MerchantItem Drawer(string spot)
    {
        MerchantItem drawer = Waiting(Tile("icons/interface#spriteMineTokenEmpty", 0.74f, spot));
        drawer.buttonUpgradeAnim.dontChangeSprites = true;
        return drawer;
    }

    private void LayOutRiftPacks(Node section)
    {
        riftPackTitle = Awning(section, "screens/widgets#awning-purple");
        shopCharmPacks = [Place(section, Tile("screens/widgets#charm-pack", 0.8f, "E0C4FA"), 0, AWNING)];
        Image board = new Image("screens/widgets#panel-paper") { Size = new(516f, MerchantItem.HEIGHT), HitTarget = false }.FromTop(542f, AWNING + 131f);
        board.Add(
            flashOfferHeader = new Label("", TextStyles.Value with { FontSize = 26f }) { Size = new(260f, 34f), Align = Align.Left }.FromTop(150f, 28f),
            flashOfferEndsIn = new Label("", TextStyles.Caption with { FontSize = 20f }) { Size = new(220f, 30f), Align = Align.Right }.FromTop(386f, 28f));
        flashOfferPacks = new FlashOfferWidget[FlashOfferBundle.NUM_OFFERS];
        for (int i = 0; i < flashOfferPacks.Length; i++)
        {
            flashOfferPacks[i] = new FlashOfferWidget();
            board.Add(flashOfferPacks[i].Node.FromTop(88f + i * 170f, 154f));
        }
        section.Add(board);
    }

    private void LayOutGems(Node section)
    {
        textTitle2 = Awning(section, "screens/widgets#awning-cyan");
        panelFreeCredits = Place(section, new ShopItem("screens/widgets#gems-film", 0.86f, Color.FromHex("C4F4F0")), 0, AWNING);
        panelBuyCredits = new PanelBuyCredit[gemPacks.Length];
        for (int i = 0; i < gemPacks.Length; i++)
        {
            panelBuyCredits[i] = new PanelBuyCredit("screens/widgets#" + gemPacks[i].Picture, gemPacks[i].Scale);
            Place(section, panelBuyCredits[i], (i + 1) % 3, AWNING + (i + 1) / 3 * ROW);
        }
        // By product of the store; the first two give nothing on top.
        panelBuyCredits[0].imageMore.Active = false;
        textsMore = [new Label(), .. panelBuyCredits.Select(pack => pack.textMore)];
    }
}
