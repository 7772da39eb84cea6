using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The shop, in a run's tab and in the hub.</summary>
public partial class PanelShop : VhoBehaviour
{
    public Label textTitle0, textTitle1, textTitle2;
    public Ui.MerchantItem[] shopLootPacks;
    public ShopItem panelFreeCredits;
    public PanelBuyCredit[] panelBuyCredits;
    public Label[] textsMore;
    public Node parentLootpacks, parentTrinketPack, parentSpecialOffer, parentGemPacks;
    public Image timeBg, imageShopPack;
    public GameButton buttonShopPack;
    public Label textShopPackTitle, textShopPackDesc;
    public Image bgShopPackDesc;
    public Label textShopPackTime, textShopPackPrice;
    public MenuShowCurrency currencyShopPackPrice;
    public bool timeWasReady, thereWasTutorial;
    public Node[] rectTransformLocked;
    public Node shopPackStarter, shopPackRune, shopPackToken, shopPackCurrency, shopPackTrinkets, shopPackXmas, shopPackThreePijama, shopPackBigGem, shopPackBigGemOverlap, shopPackRiftPack;
    public Label signText, tagText;
    public Color colorBlue, colorGreen;
    public Image imageShopPackBuy, offerTitleImage, offerGoblin, offerPijamas1, offerPijamas2;
    public Node offerFirtPackFire;
    public Picture normalGoblin, xmasGoblin, normalTitle, xmasTitle, ShopBackgroundDefault, shopBackgroundFlipped;
    public Node parentRiftPack;
    public Label riftPackTitle;
    public bool isHubMode;
    public ChildrenContentSizeFitter childrenContentSizeFitter;

    public void InitStrings() { }

    public void SetShopPackSprites(ShopPack? pack) { }

    public void SetShopPackDesc(ShopPack pack) { }
}
