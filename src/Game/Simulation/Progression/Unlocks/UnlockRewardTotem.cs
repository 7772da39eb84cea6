namespace Simulation;

public class UnlockRewardTotem(TotemDataBase totem) : UnlockReward
{
    public TotemDataBase totem = totem;

    public override RewardCategory rewardCategory => RewardCategory.IMPORTANT_THING;

    public string GetTotemId() => totem.id;

    public override void Give(Simulator sim, World world) => sim.UnlockTotem(totem.id);

    public override string GetRewardString() => string.Format(LM.Get("UNLOCK_REWARD_RING"), totem.GetName());

    public override string GetRewardedString() => string.Format(LM.Get("UNLOCK_REWARDED_RING"), totem.GetName());
}
