namespace Simulation;

public class UnlockRewardMerchantItem(MerchantItem merchantItem) : UnlockReward
{
    public MerchantItem merchantItem = merchantItem;

    public override RewardCategory rewardCategory => RewardCategory.IMPORTANT_THING;

    public string GetMerchantItemId() => merchantItem.GetId();

    public override void Give(Simulator sim, World world)
    {
        string id = merchantItem.GetId();
        foreach (World seller in sim.allWorlds)
        {
            foreach (MerchantItem item in seller.merchantItems)
            {
                if (item.GetId() != id)
                    continue;
                item.SetLevel(0);
                return;
            }
        }
        throw new KeyNotFoundException($"No merchant sells {id}");
    }

    public override string GetRewardString() => string.Format(LM.Get("UNLOCK_REWARD_MERCHANT_ITEM"), merchantItem.GetTitleString());

    public override string GetRewardedString() => string.Format(LM.Get("UNLOCK_REWARDED_MERCHANT_ITEM"), merchantItem.GetTitleString());
}
