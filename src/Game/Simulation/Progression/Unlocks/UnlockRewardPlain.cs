namespace Simulation;

/// <summary>A reward without numbers: an action and a pair of texts that differ by their prefix only.</summary>
public abstract class UnlockRewardPlain(string key, UnlockReward.RewardCategory category = UnlockReward.RewardCategory.NEW_MECHANIC) : UnlockReward
{
    public override RewardCategory rewardCategory => category;

    public override string GetRewardString() => LM.Get("UNLOCK_REWARD_" + key);

    public override string GetRewardedString() => LM.Get("UNLOCK_REWARDED_" + key);
}

public class UnlockRewardMerchant() : UnlockRewardPlain("MERCHANT")
{
    public override void Give(Simulator sim, World world) => sim.UnlockMerchant();
}

public class UnlockRewardCompass() : UnlockRewardPlain("COMPASS")
{
    public override void Give(Simulator sim, World world) => sim.UnlockCompass();
}

public class UnlockRewardDailies() : UnlockRewardPlain("DAILIES")
{
    public override void Give(Simulator sim, World world) => sim.UnlockDailies();
}

public class UnlockRewardMineScrap() : UnlockRewardPlain("MINE_SCRAP")
{
    public override void Give(Simulator sim, World world) => sim.UnlockMineScrap();
}

public class UnlockRewardMineToken() : UnlockRewardPlain("MINE_TOKEN")
{
    public override void Give(Simulator sim, World world) => sim.UnlockMineToken();
}

/// <summary>Only announces that prestige is there; the screens look for it.</summary>
public class UnlockRewardPrestige() : UnlockRewardPlain("PRESTIGE")
{
    public override void Give(Simulator sim, World world)
    {
    }
}

public class UnlockRewardTrinketPack() : UnlockRewardPlain("TRINKET_PACK", RewardCategory.IMPORTANT_THING)
{
    public override void Give(Simulator sim, World world) => sim.numTrinketPacks++;
}

public class UnlockRewardCharmPack() : UnlockRewardPlain("CHARM_PACK", RewardCategory.IMPORTANT_THING)
{
    public override void Give(Simulator sim, World world) => sim.numCharmPacks++;

    public override string GetRewardString() => LM.Get("CHARM_PACK");
}

public abstract class UnlockRewardGameMode(string key) : UnlockRewardPlain(key);

public class UnlockRewardGameModeCrusade() : UnlockRewardGameMode("TIME_CHALLENGE")
{
    public override void Give(Simulator sim, World world) => sim.UnlockGameMode(GameMode.CRUSADE);
}

public class UnlockRewardGameModeRift() : UnlockRewardGameMode("RIFT")
{
    public override void Give(Simulator sim, World world) => sim.UnlockGameMode(GameMode.RIFT);
}
