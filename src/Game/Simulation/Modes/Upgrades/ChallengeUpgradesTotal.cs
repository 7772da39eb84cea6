namespace Simulation;

/// <summary>What the upgrades bought in one run add up to.</summary>
public class ChallengeUpgradesTotal
{
    public int numBought;
    public double healthFactor;
    public double heroDamageFactor;
    /// <summary>Heroes that join later start with this many points more.</summary>
    public int skillPointsAdd;
    public int heroLevelRequiredForSkillDecrease;
    public double totemDamageFactor;
    public double goldFactor;

    public void Init()
    {
        numBought = 0;
        healthFactor = 1;
        heroDamageFactor = 1;
        skillPointsAdd = 0;
        heroLevelRequiredForSkillDecrease = 0;
        totemDamageFactor = 1;
        goldFactor = 1;
    }
}
