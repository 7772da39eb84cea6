namespace Simulation;

/// <summary>A one-time improvement of a run, bought with the world's gold in the order of the challenge's list.</summary>
public abstract class ChallengeUpgrade
{
    /// <summary>Standard adventure: the stage that must be reached.</summary>
    public int stageReq;
    /// <summary>Time challenges: the waves that must be cleared.</summary>
    public int waveReq;
    public double cost;

    public abstract string GetDescription();

    /// <summary>Adds the effect to the totals and refreshes the units it touches.</summary>
    public abstract void Apply(World world, ChallengeUpgradesTotal worldUpgradesTotal);

    protected static string GetPercentDescription(string key, double multiplier) =>
        string.Format(LM.Get(key), GameMath.GetPercentString(multiplier - 1, true));

    protected static void MultiplyHealth(World world, ChallengeUpgradesTotal worldUpgradesTotal, double multiplier)
    {
        worldUpgradesTotal.healthFactor *= multiplier;
        for (int i = 0; i < world.heroes.Count; i++)
        {
            Hero hero = world.heroes[i];
            if (hero.IsAlive())
                hero.HealWithoutCallback(multiplier - 1);
            hero.UpdateData();
        }
    }
}
