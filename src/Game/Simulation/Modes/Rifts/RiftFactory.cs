namespace Simulation;

/// <summary>Builds the rifts of the rift world.</summary>
public static partial class RiftFactory
{
    /// <summary>The lowest level step at which a rift's heroes start.</summary>
    public const int START_LEVEL = 9;

    private const int RIFTS_PER_DISCOVERY = 5;
    private const int RIFTS_PER_START_LEVEL = 3;

    public static readonly RiftEnemySet setHuman = Enemies(3, 5, ["CORRUPTED HUMAN", "SEMI CORRUPTED HUMAN"]);
    public static readonly RiftEnemySet setElf = Enemies(3, 5, ["CORRUPTED ELF", "SEMI CORRUPTED ELF"]);
    public static readonly RiftEnemySet setDwarf = Enemies(3, 5, ["CORRUPTED DWARF", "SEMI CORRUPTED DWARF"]);
    public static readonly RiftEnemySet setMagolies = Enemies(2, 4, ["MANGOLIES"]);
    public static readonly RiftEnemySet setAll = Enemies(2, 5, ["CORRUPTED HUMAN", "CORRUPTED ELF", "CORRUPTED DWARF", "MANGOLIES"]);
    public static readonly RiftEnemySet setAnimals = Enemies(3, 6, ["BAT", "SPIDER"]);
    public static readonly RiftEnemySet setChest = Enemies(1, 5, ["CHEST"]);

    public static readonly RiftEnemySet setBosses = Enemies(
        3, 5, ["CORRUPTED HUMAN", "CORRUPTED ELF", "CORRUPTED DWARF", "MANGOLIES"], ["BOSS ELF", "BOSS DWARF", "BOSS HUMAN", "BOSS MANGOLIES"]);

    /// <summary>The aeon dust for winning the rift at each index once more.</summary>
    public static readonly double[] DUST_REWARDS = CreateDustRewards();

    private static RiftEnemySet Enemies(int min, int max, List<string> types, List<string>? bosses = null) =>
        new() { numEnemiesMin = min, numEnemiesMax = max, types = types, bosses = bosses };

    // A group is worth 1.45 times the one before, a rift 5% more than the first of its group; three digits count.
    private static double[] CreateDustRewards()
    {
        double[] rewards = new double[150];
        decimal group = 20m;
        for (int i = 0; i < rewards.Length; i++)
        {
            if (i > 0 && i % RIFTS_PER_DISCOVERY == 0)
                group *= 1.45m;
            decimal reward = group * (1m + 0.05m * (i % RIFTS_PER_DISCOVERY));
            decimal unit = 0.1m;
            while (reward / unit >= 1000m)
                unit *= 10m;
            rewards[i] = (double)(decimal.Round(reward / unit, MidpointRounding.AwayFromZero) * unit);
        }

        return rewards;
    }

    /// <summary>Builds all rifts into a world that has not been initialised yet.</summary>
    public static void FillRiftWorld(World worldRift)
    {
        worldRift.allChallenges = [];
        RiftRow[] rows = CreateRows();
        for (int i = 0; i < rows.Length; i++)
        {
            var data = new RiftData
            {
                id = 10 * (i + 1),
                startLevel = START_LEVEL + i / RIFTS_PER_START_LEVEL,
                discovery = i / RIFTS_PER_DISCOVERY,
                enemySet = rows[i].EnemySet,
                setup = rows[i].Setup,
                numHeroes = rows[i].NumHeroes,
                effects = rows[i].Effects,
            };
            worldRift.allChallenges.Add(CreateRiftChallengeProcedurallyByLevel(i, data));
        }

        foreach (Challenge challenge in worldRift.allChallenges)
            challenge.Init(worldRift);
    }

    /// <param name="level">The rift's index in the catalogue.</param>
    public static ChallengeRift CreateRiftChallengeProcedurallyByLevel(int level, RiftData riftData)
    {
        bool isBossRift = false;
        foreach (RiftEffect effect in riftData.effects)
        {
            if (effect is RiftEffectBoss)
            {
                riftData.enemySet = setBosses;
                isBossRift = true;
            }
            else if (effect is RiftEffectTreasureChests)
            {
                riftData.enemySet = setChest;
            }
        }

        double goldFactor = GameMath.PowInt(0.033 * riftData.startLevel + 3.4, riftData.startLevel);
        return new ChallengeRift
        {
            firstTimeCharmSelectionDuration = 10f,
            id = riftData.id,
            isBossRift = isBossRift,
            firstTimeCharmForceWave = level == 0 ? 10 : -1,
            riftEffects = riftData.effects,
            dur = riftData.setup.duration,
            allEnvironments =
            [
                new Environment(
                    Environment.Bg.RIFT_DUNGEON,
                    CreateEnemies(riftData.enemySet.types, goldFactor),
                    CreateEnemies(riftData.enemySet.bosses ?? [], goldFactor),
                    null,
                    null),
            ],
            allUpgrades = [],
            heroStartLevel = riftData.startLevel,
            discoveryIndex = riftData.discovery,
            baseEnemyPower = GetBaseEnemyPower(level, riftData),
            incEnemyPowerPerWave = riftData.setup.diffPerWave + level * 0.012 * riftData.setup.diffPerWave,
            numEnemiesMin = riftData.enemySet.numEnemiesMin,
            numEnemiesMax = riftData.enemySet.numEnemiesMax,
            riftPointReward = DUST_REWARDS[level],
            targetTotWaveNo = riftData.setup.numWaves,
            numHeroesMin = riftData.numHeroes,
            numHeroesMax = riftData.numHeroes,
            hasRing = riftData.hasRing,
        };
    }

    private static List<EnemyDataBase> CreateEnemies(List<string> names, double goldFactor)
    {
        var enemies = new List<EnemyDataBase>();
        foreach (string name in names)
        {
            EnemyDataBase enemy = EnemyFactory.CreateEnemy(name, true);
            enemy.goldToDrop *= goldFactor;
            enemies.Add(enemy);
        }

        return enemies;
    }

    // The order of the additions is part of the result.
    private static double GetBaseEnemyPower(int level, RiftData riftData)
    {
        int steps = riftData.startLevel - START_LEVEL;
        double power = 7.5 * Math.Pow(1.127 - 0.00085 * riftData.startLevel, steps) + 8 * steps;
        power = 1.31 * level + power;
        power += 68;
        power = riftData.setup.difficulty + power;
        power = 0.5 * riftData.numHeroes + power;
        power = (riftData.hasRing ? 0.5 : 0) + power;
        foreach (RiftEffect effect in riftData.effects)
            power += effect.difficultyFactor;
        return power;
    }
}
