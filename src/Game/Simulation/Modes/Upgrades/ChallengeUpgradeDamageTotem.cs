namespace Simulation;

public class ChallengeUpgradeDamageTotem(double multiplier) : ChallengeUpgrade
{
    public readonly double multiplier = multiplier;

    public override string GetDescription() => GetPercentDescription("CHALLENGE_UPGRADE_DAMAGE_TOTEM", multiplier);

    public override void Apply(World world, ChallengeUpgradesTotal worldUpgradesTotal)
    {
        worldUpgradesTotal.totemDamageFactor *= multiplier;
        world.totem?.Refresh();
    }
}
