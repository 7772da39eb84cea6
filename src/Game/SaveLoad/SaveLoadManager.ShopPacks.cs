namespace SaveLoad;

public static partial class SaveLoadManager
{
    public static int ConvertShopPack(ShopPack? pack) => pack switch
    {
        null => 0,
        ShopPackStarter => 1,
        ShopPackRune => 2,
        ShopPackToken => 3,
        ShopPackCurrency => 4,
        ShopPackXmas => 5,
        ShopPackFiveTrinkets => 6,
        ShopPackThreePijama => 7,
        ShopPackBigGem => 8,
        ShopPackBigGemTwo => 9,
        ShopPackRiftOffer01 => 10,
        ShopPackRiftOffer02 => 11,
        ShopPackRiftOffer03 => 12,
        _ => throw new NotImplementedException(),
    };

    public static ShopPack? ConvertShopPack(int code) => code switch
    {
        0 => null,
        1 => new ShopPackStarter(),
        2 => new ShopPackRune(),
        3 => new ShopPackToken(),
        4 => new ShopPackCurrency(),
        5 => new ShopPackXmas(),
        6 => new ShopPackFiveTrinkets(),
        7 => new ShopPackThreePijama(),
        8 => new ShopPackBigGem(),
        9 => new ShopPackBigGemTwo(),
        10 => new ShopPackRiftOffer01(),
        11 => new ShopPackRiftOffer02(),
        12 => new ShopPackRiftOffer03(),
        _ => throw new NotImplementedException(),
    };

    public static void SetShopPack(SaveData saveData, ShopPack? shopPack, int lastShopPackOffer)
    {
        saveData.spsa = ShopPackStarter.appeared;
        saveData.spsab = ShopPackStarter.appearedBefore;
        saveData.spsp = ShopPackStarter.purchased;
        saveData.spxp = ShopPackXmas.purchased;
        saveData.sptpa = ShopPackThreePijama.appeared;
        saveData.spbga = ShopPackBigGem.appeared;
        saveData.spbgta = ShopPackBigGemTwo.appeared;
        saveData.spro01a = ShopPackRiftOffer01.appeared;
        saveData.spro01p = ShopPackRiftOffer01.purchased;
        saveData.spro02a = ShopPackRiftOffer02.appeared;
        saveData.spro02p = ShopPackRiftOffer02.purchased;
        saveData.spro03a = ShopPackRiftOffer03.appeared;
        saveData.spro03p = ShopPackRiftOffer03.purchased;
        saveData.lastShopPackOffer = lastShopPackOffer;
        saveData.shopPack = ConvertShopPack(shopPack);
        if (shopPack is not null)
            saveData.shopPackTime = shopPack.timeStart.Ticks;
    }

    public static ShopPack? GetShopPack(SaveData saveData)
    {
        ShopPack? pack = ConvertShopPack(saveData.shopPack);
        if (pack is not null)
            pack.timeStart = new DateTime(saveData.shopPackTime);
        return pack;
    }
}
