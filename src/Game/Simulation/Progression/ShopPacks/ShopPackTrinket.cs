namespace Simulation;

public class ShopPackTrinket : ShopPack
{
    /// <summary>The second price that the trinket screen offers.</summary>
    public CurrencyType specialCurrency = CurrencyType.AEONS;
    public double specialCost = 300;

    public ShopPackTrinket()
    {
        name = "SHOP_PACK_TRINKET";
        currency = CurrencyType.CREDITS;
        cost = 300;
        numTrinkets = 1;
    }
}
