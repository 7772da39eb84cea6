namespace Simulation;

public class UnlockRewardRune : UnlockReward
{
    public Rune rune;

    public UnlockRewardRune(Rune rune)
    {
        this.rune = rune;
        // What a milestone gives never comes out of a lootpack.
        rune.lootpackChance = 0f;
    }

    public override RewardCategory rewardCategory => RewardCategory.IMPORTANT_THING;

    public string GetRuneId() => rune.id;

    public Rune GetRune() => rune;

    public override void Give(Simulator sim, World world) => sim.AddRune(rune);

    public override string GetRewardString() => string.Format(LM.Get("UNLOCK_REWARD_RUNE"), LM.Get(rune.nameKey));

    public override string GetRewardedString() => string.Format(LM.Get("UNLOCK_REWARDED_RUNE"), LM.Get(rune.nameKey));
}
