namespace Simulation;

public partial class Simulator
{
    public int GetNumFreeLootpacks() => throw new NotImplementedException();
    public double GetTimeForNextFreeLootpack() => throw new NotImplementedException();
    public bool CanOpenLootpack(ShopPack shopPack) => throw new NotImplementedException();
    public void TryOpenLootpack(ShopPack shopPack) => throw new NotImplementedException();
    public bool CanOpenTrinketPack(ShopPackTrinket shopPack, bool isSpecial) => throw new NotImplementedException();
    public void TryOpenTrinketPack(ShopPackTrinket shopPack, bool isSpecial) => throw new NotImplementedException();
    public void OpenRandomCardPack(int count) => throw new NotImplementedException();
    public bool CanCurrencyAfford(CurrencyType type, double cost) => GetCurrency(type).CanAfford(cost);
    public void ConsumeCurrency(CurrencyType type, double cost) => GetCurrency(type).Decrement(cost);
    public string GetLootpackSelectDescription(ShopPack shopPack, LootType lootType) => throw new NotImplementedException();
    public string GetLootpackAtLeastString(ShopPack shopPack) => throw new NotImplementedException();
    public bool WillLootpackDropLootType(ShopPack shopPack, LootType lootType) => throw new NotImplementedException();
}
