using Engine.Host;

namespace Simulation;

public class UnlockRewardTrinketSlots(int numSlotsToUnlock) : UnlockReward
{
    public int numSlotsToUnlock = numSlotsToUnlock;
    public RewardCategory category = RewardCategory.IMPORTANT_THING;

    public override RewardCategory rewardCategory => category;

    public override void Give(Simulator sim, World world)
    {
        sim.numTrinketSlots += numSlotsToUnlock;
        Log.Message("TRINKETS UNLOCKED");
    }

    public override string GetRewardString() => string.Format(LM.Get("UNLOCK_REWARD_TRINKET_SLOT"), numSlotsToUnlock);

    public override string GetRewardedString() => string.Format(LM.Get("UNLOCK_REWARDED_TRINKET_SLOT"), numSlotsToUnlock);
}
