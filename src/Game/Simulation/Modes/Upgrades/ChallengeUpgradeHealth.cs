namespace Simulation;

public class ChallengeUpgradeHealth(double multiplier) : ChallengeUpgrade
{
    public readonly double multiplier = multiplier;

    public override string GetDescription() => GetPercentDescription("CHALLENGE_UPGRADE_HEALTH", multiplier);

    public override void Apply(World world, ChallengeUpgradesTotal worldUpgradesTotal) =>
        MultiplyHealth(world, worldUpgradesTotal, multiplier);
}
