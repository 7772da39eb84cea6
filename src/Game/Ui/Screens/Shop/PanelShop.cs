using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The shop, in a run's tab and in the hub.</summary>
public partial class PanelShop : VhoBehaviour
{
    public Label textTitle0, textTitle1, textTitle2;
    public MerchantItem[] shopLootPacks;
    public ShopItem panelFreeCredits;
    public PanelBuyCredit[] panelBuyCredits;
    public Label[] textsMore;
    public Node parentLootpacks, parentTrinketPack, parentSpecialOffer, parentGemPacks, parentRiftPack;
    public bool timeWasReady, thereWasTutorial;

    /// <summary>Stand where the drawers go until those are found.</summary>
    public Node[] rectTransformLocked;

    public MerchantItem panelTrinket, panelMineToken, panelMineScrap;
    public MerchantItem[] shopCharmPacks;
    public FlashOfferWidget[] flashOfferPacks;
    public Label riftPackTitle, flashOfferHeader, flashOfferEndsIn;

    /// <summary>Hangs in the hub's page instead of the run's tab.</summary>
    public bool isHubMode;

    public ChildrenContentSizeFitter childrenContentSizeFitter;

    public void InitStrings()
    {
        textTitle0.Text = LM.Get("UI_SHOP_CHESTS");
        textTitle2.Text = LM.Get("UI_SHOP_GEM_PACKS");
        riftPackTitle.Text = LM.Get("UI_SHOP_RIFT_PACKS");
        for (int i = 0; i < shopLootPacks.Length; i++)
            shopLootPacks[i].textTitle.Text = LM.Get("UI_SHOP_CHEST_" + i);
        for (int i = 0; i < panelBuyCredits.Length; i++)
            panelBuyCredits[i].textUp.Text = Simulator.CREDIT_PACKS_AMOUNT[i + 1] + " " + LM.Get("UI_GEMS");
        for (int i = 2; i < textsMore.Length; i++)
            textsMore[i].Text = string.Format(LM.Get("UI_SHOP_MORE"), GameMath.GetPercentString((i - 1) * 0.1f, false));
        panelTrinket.textTitle.Text = LM.Get("SHOP_PACK_TRINKET");
        panelMineToken.textTitle.Text = LM.Get("MINE_TOKEN");
        panelMineScrap.textTitle.Text = LM.Get("MINE_SCRAP");
        foreach (FlashOfferWidget offer in flashOfferPacks)
            offer.textPurchased.Text = LM.Get("UI_PURCHASED");
        flashOfferHeader.Text = LM.Get("SHOP_FLASH_OFFER");
    }
}
