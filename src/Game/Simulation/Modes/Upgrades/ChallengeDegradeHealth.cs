namespace Simulation;

/// <summary>A penalty: its multiplier is below 1.</summary>
public class ChallengeDegradeHealth(double multiplier) : ChallengeUpgrade
{
    public readonly double multiplier = multiplier;

    public override string GetDescription() => GetPercentDescription("CHALLENGE_DEGRADE_HEALTH", multiplier);

    public override void Apply(World world, ChallengeUpgradesTotal worldUpgradesTotal) =>
        MultiplyHealth(world, worldUpgradesTotal, multiplier);
}
