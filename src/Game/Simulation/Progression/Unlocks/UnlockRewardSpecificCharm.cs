namespace Simulation;

public class UnlockRewardSpecificCharm(CharmEffectData ced, int numDuplicates) : UnlockReward
{
    public CharmEffectData ced = ced;
    public int numDuplicates = numDuplicates;

    public override RewardCategory rewardCategory => RewardCategory.IMPORTANT_THING;

    public override void Give(Simulator sim, World world) => sim.AddCharmCard(ced.baseData.id, numDuplicates);

    public override string GetRewardString() =>
        string.Format(LM.Get("UNLOCK_REWARD_SPECIFIC_CHARM"), numDuplicates, LM.Get(ced.baseData.nameKey));

    public override string GetRewardedString() =>
        string.Format(LM.Get("UNLOCK_REWARDED_SPECIFIC_CHARM"), numDuplicates, LM.Get(ced.baseData.nameKey));
}
