namespace Simulation;

public class UnlockRewardHero(string heroId, string heroNameKey) : UnlockReward
{
    public string heroId = heroId;
    public string heroNameKey = heroNameKey;

    public override RewardCategory rewardCategory => RewardCategory.HERO;

    public string GetHeroId() => heroId;

    public override void Give(Simulator sim, World world) => sim.UnlockHero(heroId);

    public override string GetRewardString() => string.Format(LM.Get("UNLOCK_REWARD_HERO"), LM.Get(heroNameKey));

    public override string GetRewardedString() => string.Format(LM.Get("UNLOCK_REWARDED_HERO"), LM.Get(heroNameKey));
}
