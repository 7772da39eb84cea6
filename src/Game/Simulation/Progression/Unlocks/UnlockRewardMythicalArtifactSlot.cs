namespace Simulation;

public class UnlockRewardMythicalArtifactSlot(int numSlotsToUnlock) : UnlockReward
{
    public int numSlotsToUnlock = numSlotsToUnlock;
    public RewardCategory defaultRewardCategory = RewardCategory.IMPORTANT_THING;

    public override RewardCategory rewardCategory => defaultRewardCategory;

    public override void Give(Simulator sim, World world) => sim.IncreaseNumMythicalArtifactSlots(numSlotsToUnlock);

    public override string GetRewardString() => LM.Get("UNLOCK_REWARD_MYTH_ART_SLOT");

    public override string GetRewardedString() => LM.Get("UNLOCK_REWARDED_MYTH_ART_SLOT");
}
