namespace Simulation;

public class ShopPackCharmPackSmall : ShopPack
{
    public ShopPackCharmPackSmall()
    {
        name = "UI_SHOP_CHARM_PACK_SMALL";
        currency = CurrencyType.AEONS;
        cost = 400;
        numCharms = 30;
    }
}
