namespace Simulation;

/// <summary>A penalty: its multiplier is below 1.</summary>
public class ChallengeDegradeGold(double multiplier) : ChallengeUpgrade
{
    public readonly double multiplier = multiplier;

    public override string GetDescription() => GetPercentDescription("CHALLENGE_DEGRADE_GOLD", multiplier);

    public override void Apply(World world, ChallengeUpgradesTotal worldUpgradesTotal) => worldUpgradesTotal.goldFactor *= multiplier;
}
