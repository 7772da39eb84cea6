namespace Simulation;

/// <summary>What a milestone or a quest gives.</summary>
public abstract class UnlockReward
{
    /// <summary>Chooses the icon of a milestone not yet reached.</summary>
    public enum RewardCategory
    {
        NEW_MECHANIC = 0,
        IMPORTANT_THING = 1,
        HERO = 2,
        CURRENCY = 3,
    }

    public abstract RewardCategory rewardCategory { get; }

    public abstract void Give(Simulator sim, World world);

    public abstract string GetRewardString();

    public abstract string GetRewardedString();
}
