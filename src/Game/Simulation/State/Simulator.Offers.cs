namespace Simulation;

public partial class Simulator
{
    public bool HasOverriderShopPack() => throw new NotImplementedException();
    public void TryGetRandomShopPack() => throw new NotImplementedException();
    public void ResetShopPackOffer() => throw new NotImplementedException();
    public ShopPack? GetRandomShopPack() => throw new NotImplementedException();
    public double GetTimeForNextShopOffer() => throw new NotImplementedException();
    public void OnIap(int index) => throw new NotImplementedException();
}
