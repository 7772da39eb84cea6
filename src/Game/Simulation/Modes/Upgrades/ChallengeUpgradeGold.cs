namespace Simulation;

public class ChallengeUpgradeGold(double multiplier) : ChallengeUpgrade
{
    public readonly double multiplier = multiplier;

    public override string GetDescription() => GetPercentDescription("CHALLENGE_UPGRADE_GOLD", multiplier);

    public override void Apply(World world, ChallengeUpgradesTotal worldUpgradesTotal) => worldUpgradesTotal.goldFactor *= multiplier;
}
