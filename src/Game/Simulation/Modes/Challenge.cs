namespace Simulation;

/// <summary>What a world is playing: the waves and their enemies, the rules of the run, its end, and the upgrades it sells.</summary>
public abstract class Challenge
{
    public enum State
    {
        SETUP = 0,
        ACTION = 1,
        WON = 2,
        LOST = 3,
    }

    /// <summary>How much faster waves follow and enemies arrive while fast spawning is in force.</summary>
    public const float FAST_SPAWN_RATIO = 3.5f;
    protected const int MAX_ENEMIES_IN_WAVE = 5;
    private const float FORMATION_SCATTER = 0.05f;
    private const float WALK_IN_DISTANCE = 0.75f;
    private const float SPAWN_INTERVAL = 0.3f;

    public State state;
    public World world;
    /// <summary>The world steps on while another one is shown, and while the player is away.</summary>
    public bool doesUpdateInBg;
    public bool hasRing;
    /// <summary>The number of heroes that the setup screen asks for.</summary>
    public int numHeroesMin;
    public int numHeroesMax;
    public bool heroesCanRevive;
    public BuffDataInvulnerability buffDataReviveInvulnerability;
    public List<Environment> allEnvironments;
    public Environment activeEnv;
    public List<Enemy> enemies = [];
    /// <summary>The health of the whole wave when it arrived, for the wave's health bar.</summary>
    public double waveTotHealthMax;
    /// <summary>Bought strictly in this order.</summary>
    public List<ChallengeUpgrade> allUpgrades = [];
    public ChallengeUpgradesTotal totalGainedUpgrades;

    // Behind a beaten boss the line stands empty for a moment. Until the next wave comes, his gold still counts.
    private Enemy? beatenBoss;

    private readonly List<Enemy> newEnemies = [];
    private readonly List<EnemyDataBase> candidates = [];

    public virtual void Init(World world)
    {
        this.world = world;
        enemies = [];
        totalGainedUpgrades = new ChallengeUpgradesTotal();
        totalGainedUpgrades.Init();
        SetEnvironments();
    }

    public abstract void SetEnvironments();

    public virtual void Reset()
    {
        state = State.SETUP;
        beatenBoss = null;
    }

    public virtual void OnSetupComplete(TotemDataBase? totem, List<Rune> wornRunes, HeroDataBase[] heroesData, List<Gear> gears) =>
        state = State.ACTION;

    public abstract void Update(float dt);

    public abstract bool HasWaveProgression();

    public virtual int GetTotWave() => -1;

    /// <summary>The wave to go on with after a restart.</summary>
    public virtual int GetTotWaveToSave() => GetTotWave();

    public virtual int GetStageNumber() => -1;

    public virtual int GetWaveNumber() => -1;

    public virtual string GetWaveName() => "$NONE$";

    public virtual void LoadTotWave(int newTotWave)
    {
    }

    public abstract bool CanGoToBoss();

    public virtual void GoToBoss()
    {
    }

    public abstract bool CanLeaveBoss();

    public virtual void LeaveBoss()
    {
    }

    public virtual float GetBossTimeRatio() => -1;

    public abstract bool HasTargetTotWave();

    public virtual int GetTargetTotWave() => -1;

    public abstract bool CanPrestigeNowExceptRainingGlory();

    public virtual int GetPrestigeReqStageNo() => -1;

    public virtual double GetNumMythstonesOnPrestige() => -1;

    public virtual double GetNumMythstonesOnPrestigePure() => -1;

    public virtual double GetNumMythstonesOnPrestigeArtifactBonus() => -1;

    /// <summary>The short text of the game-mode button.</summary>
    public abstract string GetWaveProgress();

    public virtual void Prestige()
    {
        state = State.SETUP;
        totalGainedUpgrades.Init();
    }

    public virtual void DEBUGreset()
    {
    }

    public virtual void DEBUGchangeStage(int numStageChange)
    {
    }

    public virtual void OnNewWave()
    {
        world.totem?.OnNewWave();
        for (int i = 0; i < world.heroes.Count; i++)
            world.heroes[i].OnNewWave();
    }

    public bool HasWon() => state == State.WON;

    public bool HasLost() => state == State.LOST;

    /// <summary>What the wave is worth, the dead included. Each call rolls the enemies' ten-fold chance anew.</summary>
    public double GetTotalGoldOfWave()
    {
        if (enemies.Count == 0 && beatenBoss != null && !world.IsDecided())
            return beatenBoss.GetTotalLootToDrop();
        double total = 0;
        for (int i = 0; i < enemies.Count; i++)
            total += enemies[i].GetTotalLootToDrop();
        return total;
    }

    public void UpdateEnemies(float dt)
    {
        for (int i = enemies.Count - 1; i >= 0; i--)
        {
            enemies[i].Update(dt);
            if (!enemies[i].IsToBeRemoved())
                continue;
            if (enemies[i].IsBoss())
                beatenBoss = enemies[i].IsDead() ? enemies[i] : null;
            enemies[i] = enemies[^1];
            enemies.RemoveAt(enemies.Count - 1);
        }
    }

    public bool IsThereAliveEnemy()
    {
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].IsAlive())
                return true;
        }

        return false;
    }

    public void OnNewEnemies()
    {
        world.UpdateUnitStats(0);
        waveTotHealthMax = 0;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (!enemies[i].IsDead())
                waveTotHealthMax += enemies[i].GetHealthMax();
        }

        world.totem?.OnNewEnemies();
        for (int i = 0; i < world.heroes.Count; i++)
            world.heroes[i].OnNewEnemies();
    }

    public void OnNewStage()
    {
        world.dailyQuestPassStageCounter++;
        world.totem?.OnNewStage();
        for (int i = 0; i < world.heroes.Count; i++)
            world.heroes[i].OnNewStage();
    }

    /// <summary>Makes one more enemy of the wave that is being built; <see cref="SpawnNewEnemies"/> sends them in.</summary>
    protected Enemy MakeEnemy(EnemyDataBase template, double power)
    {
        var enemy = new Enemy(template, power, world);
        newEnemies.Add(enemy);
        return enemy;
    }

    /// <summary>Fills the wave with regular kinds, drawn by their share, until the budget pays for none of them.</summary>
    protected void MakeEnemiesByBudget(float budget, double power)
    {
        candidates.Clear();
        candidates.AddRange(activeEnv.enemiesRegular);
        float sum = 0;
        for (int i = 0; i < candidates.Count; i++)
            sum += candidates[i].spawnProb;

        while (newEnemies.Count < MAX_ENEMIES_IN_WAVE && candidates.Count > 0)
        {
            float roll = GameMath.GetRandomFloat(0f, sum, GameMath.RandType.NoSeed);
            int index = 0;
            while (index < candidates.Count - 1 && (roll -= candidates[index].spawnProb) >= 0)
                index++;
            EnemyDataBase candidate = candidates[index];
            if (budget < candidate.spawnWeight)
            {
                candidates.RemoveAt(index);
                sum -= candidate.spawnProb;
                continue;
            }

            MakeEnemy(candidate, power);
            budget -= candidate.spawnWeight;
        }
    }

    /// <summary>Places the enemies made since the last call: bosses at their post, the others walk in one after another.</summary>
    protected void SpawnNewEnemies(float extraSpawnSpeed)
    {
        for (int i = newEnemies.Count - 1; i >= 0; i--)
        {
            Enemy enemy = newEnemies[i];
            Vector2 scatter = GameMath.GetRandomPointInUnitCircle() * FORMATION_SCATTER;
            Vector3 post = world.enemyPoses[newEnemies.Count - 1][i] + new Vector3(scatter, 0);
            enemy.extraSpawnSpeed = extraSpawnSpeed;
            enemy.posSpawnStart = enemy.IsBoss() ? post : post + new Vector3(WALK_IN_DISTANCE, 0, 0);
            enemy.posSpawnEnd = post;
            enemy.pos = enemy.posSpawnStart;
            enemy.durSpawnNonexistent = i * SPAWN_INTERVAL;
        }

        enemies.AddRange(newEnemies);
        newEnemies.Clear();
        OnNewEnemies();
    }
}
