namespace Simulation;

// What the shop always sells for gems.

public class ShopPackLootpackFree : ShopPack
{
    public ShopPackLootpackFree()
    {
        name = "UI_SHOP_CHEST_0_L";
        currency = CurrencyType.CREDITS;
        numGears = [2, 0, 0, 0, 0, 0];
        tokensMin = 5;
        tokensMax = 15;
        scrapsMin = 20;
        scrapsMax = 60;
    }
}

public class ShopPackLootpackRare : ShopPack
{
    public ShopPackLootpackRare()
    {
        name = "UI_SHOP_CHEST_1_L";
        currency = CurrencyType.CREDITS;
        cost = 100;
        numGears = [3, 1, 1, 0, 0, 0];
        tokensMin = 15;
        tokensMax = 45;
        scrapsMin = 30;
        scrapsMax = 90;
        spamProtection = true;
    }
}

public class ShopPackLootpackEpic : ShopPack
{
    public ShopPackLootpackEpic()
    {
        name = "UI_SHOP_CHEST_2_L";
        currency = CurrencyType.CREDITS;
        cost = 400;
        numGears = [0, 2, 2, 2, 0, 0];
        numRunes = 1;
        runeChance = 0.5f;
    }
}
