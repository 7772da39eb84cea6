namespace Simulation;

/// <summary>The rules of one time challenge.</summary>
public class TimeChallengeRow
{
    public int numHeroes;
    /// <summary>Party size that copies of the chosen heroes fill up to.</summary>
    public int numDuplicatesTotal;
    public bool hasRing;
    public int targetTotWaveNo;
    public int minutes;
    public Environment.Bg bg;
    /// <summary>Fresh templates at each call: a challenge changes its own only.</summary>
    public Func<List<EnemyDataBase>> createEnemies;
    public Func<int, double> getEnemyPower;
    public Func<int, float> getSpawnPoints;
    public Func<List<ChallengeUpgrade>> createUpgrades = static () => [];
}
