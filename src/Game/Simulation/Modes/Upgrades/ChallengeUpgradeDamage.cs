namespace Simulation;

public class ChallengeUpgradeDamage(double multiplier) : ChallengeUpgrade
{
    public readonly double multiplier = multiplier;

    public override string GetDescription() => GetPercentDescription("CHALLENGE_UPGRADE_DAMAGE", multiplier);

    public override void Apply(World world, ChallengeUpgradesTotal worldUpgradesTotal)
    {
        worldUpgradesTotal.heroDamageFactor *= multiplier;
        for (int i = 0; i < world.heroes.Count; i++)
            world.heroes[i].UpdateData();
    }
}
