/*
 * Runs a timed challenge from one table row: Init copies the row's limits, SetEnvironments builds
 * its enemies, and Update starts the next wave whenever no enemy is left alive. The wave counter
 * starts at 0, so the first active update opens wave 1.
 */
namespace Simulation;

/// <summary>Won by clearing a number of waves in time. The kinds differ by their row of <see cref="TimeChallengeTable"/> only.</summary>
public abstract class ChallengeTimeWave(TimeChallengeRow row) : ChallengeTime
{
    public const int MINUTE = 60;

    public override void Init(World world)
    {
        // Must come first, because the base sets numDuplicatesTotal to 0.
        base.Init(world);
        hasRing = row.hasRing;
        numHeroesMin = row.numHeroes;
        numHeroesMax = row.numHeroes;
        numDuplicatesTotal = row.numDuplicatesTotal;
        dur = MINUTE * row.minutes;
        targetTotWaveNo = row.targetTotWaveNo;
        allUpgrades = row.createUpgrades();
    }

    public override void SetEnvironments()
    {
        List<EnemyDataBase> enemiesRegular = row.createEnemies();
        // The budget of a wave is a number of enemies here.
        foreach (EnemyDataBase enemy in enemiesRegular)
            enemy.spawnWeight = 1;
        activeEnv = new Environment(row.bg, enemiesRegular, null, null, null);
        allEnvironments = [activeEnv];
    }

    public override void Update(float dt)
    {
        // The base may end the run on time, so a timeout beats a wave cleared in the same update.
        base.Update(dt);
        if (state != State.ACTION)
            return;
        if (!IsThereAliveEnemy())
        {
            totWave++;
            CreateNewEnemies();
        }

        // Reaching the target is not enough: with a target of 10, the win comes when wave 10 is
        // cleared and the counter turns 11.
        if (totWave > targetTotWaveNo)
        {
            state = State.WON;
            world.OnChallengeWon();
        }
    }

    public virtual float GetSpawnPoints(int totWave) => row.getSpawnPoints(totWave);

    public virtual double GetEnemyPower(int totWave) => row.getEnemyPower(totWave);

    protected override void CreateNewEnemies()
    {
        MakeEnemiesByBudget(GetSpawnPoints(totWave), GetEnemyPower(totWave));
        SpawnNewEnemies(0f);
    }
}
