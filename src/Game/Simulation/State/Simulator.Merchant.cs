namespace Simulation;

public partial class Simulator
{
    public List<MerchantItem> GetMerchantItems() => activeWorld.merchantItems;
    public MerchantItem GetMerchantItem(int index) => activeWorld.merchantItems[index];
    public bool CanAffordMerchantItem(int index) => GetMerchantItem(index).CanAffordAndIsLeft(tokens);
    public List<bool> CanAffordMerchantItems() => activeWorld.merchantItems.ConvertAll(item => tokens.CanAfford(item.GetPrice()));

    public void TryBuyMerchantItem(int index)
    {
        MerchantItem item = GetMerchantItem(index);
        if (!item.CanAffordAndIsLeft(tokens))
            return;
        tokens.Decrement(item.GetPrice());
        item.Buy();
        item.Apply(this);
        SoundArchieve clips = SoundArchieve.inst;
        activeWorld.sounds.Add(new SoundEventUiVariedVoiceSimple(
            item.GetNumLeft() == 0 ? clips.voMerchantUseItemLast : clips.voMerchantUseItem, HeroIds.MERCHANT, 1f));
        activeWorld.shouldSoftSave = true;
        PlayerStats.OnUsedMerchantItem(item.GetId());
    }

    public void ResetMerchantItems()
    {
        foreach (World world in allWorlds)
            world.ResetMerchantItems();
    }

    public void UnlockMerchant() => isMerchantUnlocked = true;

    public void TryCollectOfflineEarnings()
    {
        activeWorld.TryCollectOfflineEarnings();
        activeWorld.shouldSoftSave = true;
    }

    public bool CanWatchVideoForFreeCredits() =>
        RewardedAdManager.inst != null && RewardedAdManager.inst.IsRewardedCappedVideoAvailable(lastCappedWatchedTime);
}
