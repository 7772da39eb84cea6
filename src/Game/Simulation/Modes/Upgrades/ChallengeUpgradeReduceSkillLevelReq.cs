namespace Simulation;

public class ChallengeUpgradeReduceSkillLevelReq(int amount) : ChallengeUpgrade
{
    public readonly int amount = amount;

    public override string GetDescription() => string.Format(LM.Get("CHALLENGE_UPGRADE_SKILL_LEVEL"), amount);

    public override void Apply(World world, ChallengeUpgradesTotal worldUpgradesTotal)
    {
        worldUpgradesTotal.heroLevelRequiredForSkillDecrease += amount;
        for (int i = 0; i < world.heroes.Count; i++)
            world.heroes[i].RefreshAllSkills();
    }
}
