namespace Simulation;

/// <summary>No milestone has it.</summary>
public class UnlockRewardSkin(int skinId) : UnlockReward
{
    public int skinId = skinId;

    public override RewardCategory rewardCategory => RewardCategory.IMPORTANT_THING;

    public override void Give(Simulator sim, World world) => sim.UnlockSkin(skinId);

    public override string GetRewardString() => "#SKINSKINSKIN";

    public override string GetRewardedString() => "#SKINSKINSKIN";
}
