using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// What the special offer looks like.
public partial class PanelShop
{
    private const string PAJAMA_COLOR = "d64018";
    private const float MOST_CONTENTS = 400f;

    public Image timeBg, imageShopPack;
    public GameButton buttonShopPack;
    public Label textShopPackTitle, textShopPackDesc;
    public Image bgShopPackDesc;
    public Label textShopPackTime, textShopPackPrice;
    public MenuShowCurrency currencyShopPackPrice;
    public Node shopPackStarter, shopPackRune, shopPackToken, shopPackCurrency, shopPackTrinkets, shopPackXmas, shopPackThreePijama, shopPackBigGem, shopPackBigGemOverlap, shopPackRiftPack;
    public Label signText, tagText;
    public Color colorBlue, colorGreen;
    public Image imageShopPackBuy, offerTitleImage, offerGoblin, offerPijamas1, offerPijamas2;
    public Node offerFirtPackFire;
    public Picture normalGoblin, xmasGoblin, normalTitle, xmasTitle, ShopBackgroundDefault, shopBackgroundFlipped;

    /// <summary>Shows what this kind of offer sells; nothing without an offer.</summary>
    public void SetShopPackSprites(ShopPack? pack)
    {
        shopPackStarter.Active = pack is ShopPackStarter;
        shopPackRune.Active = pack is ShopPackRune;
        shopPackToken.Active = pack is ShopPackToken;
        shopPackCurrency.Active = pack is ShopPackCurrency;
        shopPackTrinkets.Active = trinketStar.Active = pack is ShopPackFiveTrinkets;
        shopPackXmas.Active = pack is ShopPackXmas;
        shopPackThreePijama.Active = pack is ShopPackThreePijama;
        shopPackBigGem.Active = pack is ShopPackBigGem or ShopPackBigGemTwo;
        shopPackRiftPack.Active = offerFirtPackFire.Active = pack is ShopPackRiftOffer;
        textTrinketBoxes.Text = string.Format(LM.Get("UI_SHOP_OFFER_SIGN_TEXT"), pack?.numTrinketPacks);
    }

    /// <summary>Dresses the stall for the offer and lists what is in it.</summary>
    public void SetShopPackDesc(ShopPack pack)
    {
        bool isBanquet = pack is ShopPackBigGem or ShopPackBigGemTwo;
        bool isPajamas = pack is ShopPackThreePijama;
        offerGoblin.Picture = pack is ShopPackXmas ? xmasGoblin : normalGoblin;
        offerGoblin.Active = !isBanquet && !isPajamas;
        offerTitleImage.Picture = offerGoblin.Active ? normalTitle : xmasTitle;
        // Leaves hang over both ends of that sign.
        textTitle1.Width = offerGoblin.Active ? 262f : 214f;
        offerPijamas1.Active = offerPijamas2.Active = isPajamas;
        shopPackBigGemOverlap.Active = isBanquet;
        if (isBanquet)
        {
            signText.Text = string.Format(LM.Get("UI_SHOP_OFFER_SIGN_TEXT"), pack is ShopPackBigGem ? 3 : 4);
            tagText.Text = LM.Get("UI_SHOP_OFFER_TAG_TEXT");
        }
        else
        {
            imageShopPack.Picture = isPajamas ? shopBackgroundFlipped : ShopBackgroundDefault;
        }
        textShopPackDesc.Text = string.Join(" + ", GetContents(pack));
    }

    /// <summary>Green for money, blue for what the player collects, pale while nobody sells it; then nothing hurries either.</summary>
    public void SetPriceColor(bool isMoney, bool isForSale)
    {
        imageShopPackBuy.Picture = Drawn.Button(!isForSale ? Palette.Cannot : isMoney ? colorGreen : colorBlue);
        textShopPackPrice.Color = isForSale ? Color.White : Palette.CannotText;
        textShopPackPrice.Outline.Enabled = textShopPackPrice.Shadow.Enabled = timeBg.Active = isForSale;
    }

    private static List<string> GetContents(ShopPack pack)
    {
        var contents = new List<string>();
        if (pack.numRunes > 0)
            contents.Add(string.Format(LM.Get("UI_RUNES_PLURAL"), Wuxe.csToken(pack.numRunes.ToString())));
        if (pack.GetNumGears() > 0)
            contents.Add(Wuxe.csScrap(pack.GetNumGears() + " " + LM.Get("UI_OFFER_ITEMS")));
        if (pack.credits > 0.0)
            contents.Add(Wuxe.csGem(pack.credits + " " + LM.Get("UI_GEMS")));
        if (pack.scrapsMax > 0.0)
            contents.Add(Wuxe.csScrap(pack.scrapsMax + " " + LM.Get("UI_SCRAPS")));
        if (pack.tokensMax > 0.0)
            contents.Add(Wuxe.csToken(pack.tokensMax + " " + LM.Get("UI_TOKENS")));
        if (pack.numTrinketPacks > 0)
            contents.Add(string.Format(LM.Get("SHOP_PACK_FIVE_TRINKET_DESC"), Wuxe.csToken(pack.numTrinketPacks.ToString())));
        if (pack is ShopPackThreePijama)
            contents.Add(string.Format(LM.Get("SHOP_PACK_THREE_PIJAMAS_DESC"), Wuxe.cs("3", PAJAMA_COLOR)));
        return contents;
    }

    /// <summary>The plates follow their texts, and the name takes the room that is left on the counter.</summary>
    public void FitPlates()
    {
        const float LEFT = 24f;
        textShopPackDesc.Width = MathF.Min(textShopPackDesc.PreferredWidth, MOST_CONTENTS);
        bgShopPackDesc.Width = textShopPackDesc.Width + 75f;
        timeBg.Size = new Vector2(textShopPackTime.PreferredWidth + 100f, 64f);
        textShopPackTitle.Width = RIGHT - bgShopPackDesc.Width - 2f * LEFT;
        textShopPackTitle.At = new Vector2(LEFT + textShopPackTitle.Width / 2f, -264f);
    }
}
