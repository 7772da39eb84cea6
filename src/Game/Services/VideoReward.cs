namespace Services;

/// <summary>The rewarded video service's verdict on a reward.</summary>
public sealed record VideoReward(bool RewardValid);
