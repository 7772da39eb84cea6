namespace Simulation;

public partial class Simulator
{
    public List<MerchantItem> GetMerchantItems() => activeWorld.merchantItems;
    public MerchantItem GetMerchantItem(int index) => activeWorld.merchantItems[index];
    public bool CanAffordMerchantItem(int index) => throw new NotImplementedException();
    public List<bool> CanAffordMerchantItems() => throw new NotImplementedException();
    public void TryBuyMerchantItem(int index) => throw new NotImplementedException();
    public void ResetMerchantItems() => throw new NotImplementedException();
    public void UnlockMerchant() => isMerchantUnlocked = true;
    public void TryCollectOfflineEarnings() => activeWorld.TryCollectOfflineEarnings();
    public bool CanWatchVideoForFreeCredits() => throw new NotImplementedException();
}
