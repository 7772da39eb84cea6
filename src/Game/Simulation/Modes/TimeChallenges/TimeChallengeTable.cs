/*
 * Holds the numbers and small functions that make the timed challenges differ. ChallengeTimeWave
 * receives one row, copies its plain values in Init, calls createEnemies in SetEnvironments, and
 * asks the two curves for a power and a budget whenever it builds a wave. The curves take the wave
 * number, which is 1 for the first wave in play and ends one past the target, since one more wave
 * is built just before the win. Tune and the list builders shape the enemy templates. Rows are
 * shared and writable, so code that uses them must only read them.
 */
namespace Simulation;

/// <summary>
/// The thirty time challenges. Budgets are counted in single precision: a wave of exactly two enemies may hang on the last digit.
/// </summary>
public static class TimeChallengeTable
{
    /// <summary>
    /// Enemy power by wave number for row 21, read through GetPower. Wave 1 takes the second entry,
    /// 40, and wave 10, the target, takes 145. The twelfth entry is needed too: clearing wave 10
    /// builds wave 11, at 150, before the win is noticed. Entry 0 serves a counter of 0, which
    /// DEBUGchangeStage can produce. A restored wave 15 is held at the last entry, 150.
    /// </summary>
    private static readonly double[] POWERS_21 = [30, 40, 60, 80, 95, 110, 120, 130, 135, 140, 145, 150];
    /// <summary>
    /// The same layout for row 28, which also has a target of 10: wave 1 has power 61, wave 10 has
    /// 166 and the extra wave 11 has 174. The steps are uneven, 19 then 20 then 15 at the start, so
    /// the values are listed instead of computed. If the target is raised, add entries, or the
    /// later waves stay at 174.
    /// </summary>
    private static readonly double[] POWERS_28 = [42, 61, 81, 96, 108, 120, 130, 140, 151, 159, 166, 174];

    /// <summary>
    /// The index is the challenge number that the ChallengeTimeWave classes use, so append rows
    /// instead of inserting them. Curves with several branches mostly meet at their joints: in row
    /// 19 the second branch starts at wave 40 with 118.4, which is what 2.36 * 40 + 24 gives, and
    /// in row 29 both sides of wave 30 give 230. Row 24 steps up at wave 50, from 142.5 by the
    /// first formula to 145. When you change a slope, recompute the constant of the next branch.
    /// </summary>
    public static readonly TimeChallengeRow[] ROWS =
    [
        new()
        {
            // This row shows the pattern. The budget stays at its floor of 2 up to wave 16, where
            // 16 / 50 * 6 is 1.92, and climbs to 6 at wave 50, while power goes from 1.14 at wave
            // 1 to 8 at wave 50. Rows that use a remainder repeat a ramp instead: with (t + 1) %
            // 10 * 0.3f + 3f, wave 8 has 5.7 and wave 9 falls back to 3. The remainder is taken
            // before the product. The f suffixes matter, since t / 50 between integers would be 0
            // until wave 50.
            numHeroes = 1, hasRing = true, targetTotWaveNo = 50, minutes = 3, bg = Environment.Bg.DESERT,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularWolf(), damage: 0.5)],
            getEnemyPower = static t => 0.14 * t + 1,
            getSpawnPoints = static t => Math.Max(2f, t / 50f * 6f),
        },
        new()
        {
            numHeroes = 1, hasRing = true, targetTotWaveNo = 25, minutes = 5, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [EnemyFactory.CreateRegularBandit()],
            getEnemyPower = static t => 0.6 * t + 3,
            getSpawnPoints = static t => Math.Max(1f, t / 25f * 6f),
        },
        new()
        {
            numHeroes = 2, hasRing = false, targetTotWaveNo = 10, minutes = 8, bg = Environment.Bg.DESERT,
            createEnemies = static () => [Tune(EnemyFactory.CreateElfSemiCorrupted(), damage: 0.15, health: 1.5)],
            getEnemyPower = static t => 2.4 * t + 5,
            getSpawnPoints = static t => Math.Max(2f, t / 10f * 6f + 1f),
            createUpgrades = TimeChallengeUpgrades.Create02,
        },
        new()
        {
            numHeroes = 0, hasRing = true, targetTotWaveNo = 40, minutes = 4, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularBat(), gold: 2)],
            getEnemyPower = static t => 1.24 * t + 2,
            getSpawnPoints = static t => Math.Max(1f, t % 5 + 2f),
            createUpgrades = TimeChallengeUpgrades.Create03,
        },
        new()
        {
            numHeroes = 2, hasRing = true, targetTotWaveNo = 40, minutes = 4, bg = Environment.Bg.DESERT,
            createEnemies = static () => [EnemyFactory.CreateDwarfSemiCorrupted()],
            getEnemyPower = static t => 1.82 * t + 6,
            getSpawnPoints = static t => Math.Max(1f, (t % 10 + 1) * 0.5f + 1f),
            createUpgrades = TimeChallengeUpgrades.Create04,
        },
        new()
        {
            numHeroes = 3, hasRing = false, targetTotWaveNo = 100, minutes = 10, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [EnemyFactory.CreateHumanSemiCorrupted()],
            getEnemyPower = static t => 0.45 * t + 6,
            getSpawnPoints = static t => Math.Max(1f, (t % 20 + 1) * 0.2f + 1f),
            createUpgrades = TimeChallengeUpgrades.Create05,
        },
        new()
        {
            numHeroes = 0, hasRing = true, targetTotWaveNo = 50, minutes = 5, bg = Environment.Bg.DESERT,
            createEnemies = static () => [EnemyFactory.CreateHumanCorrupted()],
            getEnemyPower = static t => t + 4,
            getSpawnPoints = static t => Math.Max(1f, (t % 10 + 1) * 0.2f + 1f),
            createUpgrades = TimeChallengeUpgrades.Create06,
        },
        new()
        {
            numHeroes = 2, hasRing = true, targetTotWaveNo = 5, minutes = 5, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [EnemyFactory.CreateElfCorrupted()],
            getEnemyPower = static t => 6.5 * t + 10,
            getSpawnPoints = static t => Math.Max(1f, 0.75f * t + 1f),
        },
        new()
        {
            numHeroes = 3, hasRing = true, targetTotWaveNo = 250, minutes = 10, bg = Environment.Bg.DESERT,
            createEnemies = static () => [EnemyFactory.CreateRegularWolf()],
            getEnemyPower = static t => t > 0 && t % 25 == 0 ? 0.233 * t + 15 : 0.231 * t + 6,
            getSpawnPoints = static t => Math.Max(1f, (t % 25 + 1) * 0.18f + 1f),
            createUpgrades = TimeChallengeUpgrades.Create08,
        },
        new()
        {
            numHeroes = 3, hasRing = false, targetTotWaveNo = 15, minutes = 10, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [Tune(EnemyFactory.CreateDwarfCorrupted(), gold: 0.001)],
            getEnemyPower = static t => 1.1 * t + 14,
            getSpawnPoints = static _ => 3f,
            createUpgrades = TimeChallengeUpgrades.Create09,
        },
        new()
        {
            numHeroes = 2, hasRing = true, targetTotWaveNo = 1, minutes = 3, bg = Environment.Bg.DESERT,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularMagolies(), gold: 0, health: 9, damage: 0.18)],
            getEnemyPower = static _ => 17.25,
            getSpawnPoints = static _ => 6f,
        },
        new()
        {
            numHeroes = 1, hasRing = false, targetTotWaveNo = 10, minutes = 3, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularBandit(), gold: 1000, damage: 0.01)],
            getEnemyPower = static t => 7.25 * t + 10,
            getSpawnPoints = static t => Math.Max(1f, 0.5f * t + 1f),
            createUpgrades = TimeChallengeUpgrades.Create11,
        },
        new()
        {
            numHeroes = 3, hasRing = true, targetTotWaveNo = 450, minutes = 20, bg = Environment.Bg.DESERT,
            createEnemies = static () => CreateElvesAndDwarves(0.025),
            getEnemyPower = static t => t % 25 == 0 ? 0.19 * t + 14 : 0.19 * t + 8,
            getSpawnPoints = static t => Math.Max(1f, t % 50 * 0.1f + 1f),
            createUpgrades = TimeChallengeUpgrades.Create12,
        },
        new()
        {
            numHeroes = 0, hasRing = true, targetTotWaveNo = 3, minutes = 2, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [Tune(EnemyFactory.CreateDwarfSemiCorrupted(), gold: 0)],
            getEnemyPower = static t => 1.25 * t + 13,
            getSpawnPoints = static t => 2f * t + 1f,
        },
        new()
        {
            numHeroes = 4, hasRing = false, targetTotWaveNo = 50, minutes = 20, bg = Environment.Bg.DESERT,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularSpider(), gold: 0.01, damage: 0.1, health: 5)],
            getEnemyPower = static t => t > 0 && t % 5 == 0 ? 1.31 * t + 14 : 1.31 * t + 11,
            getSpawnPoints = static t => Math.Max(1f, 0.2f * t + 1f),
            createUpgrades = TimeChallengeUpgrades.Create14,
        },
        new()
        {
            numHeroes = 4, hasRing = true, targetTotWaveNo = 10, minutes = 10, bg = Environment.Bg.DUNGEON,
            createEnemies = CreateSlowHumans,
            getEnemyPower = static t => 5.6 * t + 14,
            getSpawnPoints = static t => t % 8 * 0.6f + 1f,
            createUpgrades = TimeChallengeUpgrades.Create15,
        },
        new()
        {
            numHeroes = 1, hasRing = false, targetTotWaveNo = 20, minutes = 10, bg = Environment.Bg.DESERT,
            createEnemies = static () => [Tune(EnemyFactory.CreateHumanCorrupted(), gold: 0, damage: 2, health: 1.25)],
            getEnemyPower = static t => 0.45 * t + 16,
            getSpawnPoints = static t => t % 5 * 0.6f + 2f,
            createUpgrades = TimeChallengeUpgrades.Create16,
        },
        new()
        {
            numHeroes = 4, hasRing = true, targetTotWaveNo = 100, minutes = 5, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [EnemyFactory.CreateRegularMagolies()],
            getEnemyPower = static t => (1.1 - 0.0032 * t) * t + 15,
            getSpawnPoints = static t => t % 20 * 0.7f + 2f,
        },
        new()
        {
            numHeroes = 5, hasRing = false, targetTotWaveNo = 40, minutes = 15, bg = Environment.Bg.LAVA,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularMagolies(), gold: 0, damage: 0.3, health: 5)],
            getEnemyPower = static t => 0.116 * t + 25,
            getSpawnPoints = static t => (t + 1) % 10 * 0.3f + 3f,
            createUpgrades = TimeChallengeUpgrades.Create18,
        },
        new()
        {
            numHeroes = 3, hasRing = true, targetTotWaveNo = 60, minutes = 15, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularMagolies(), damage: 0.26)],
            getEnemyPower = static t => t <= 39 ? 2.36 * t + 24 : 1.45 * (t - 40) + 118.39999999999999,
            getSpawnPoints = static t => t % 10 * 0.7f + 2f,
            createUpgrades = TimeChallengeUpgrades.Create19,
        },
        new()
        {
            numHeroes = 1, numDuplicatesTotal = 2, hasRing = true, targetTotWaveNo = 50, minutes = 5, bg = Environment.Bg.DESERT,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularWolf(), damage: 0.2f)],
            getEnemyPower = static t => 2.35 * t + 27,
            getSpawnPoints = static t => Math.Max(2f, t / 50f * 6f),
            createUpgrades = TimeChallengeUpgrades.Create20,
        },
        new()
        {
            numHeroes = 2, numDuplicatesTotal = 4, hasRing = false, targetTotWaveNo = 10, minutes = 20, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => CreateElvesAndDwarves(1e-6),
            getEnemyPower = static t => GetPower(POWERS_21, t),
            getSpawnPoints = static _ => 3f,
            createUpgrades = TimeChallengeUpgrades.Create21,
        },
        new()
        {
            numHeroes = 0, hasRing = true, targetTotWaveNo = 100, minutes = 15, bg = Environment.Bg.DESERT,
            createEnemies = static () => [EnemyFactory.CreateRegularBat()],
            getEnemyPower = static t => 2.9 * t + 25,
            getSpawnPoints = static _ => 5f,
            createUpgrades = TimeChallengeUpgrades.Create22,
        },
        new()
        {
            numHeroes = 1, numDuplicatesTotal = 3, hasRing = false, targetTotWaveNo = 100, minutes = 15, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularWolf(), damage: 0.1f)],
            getEnemyPower = static t => t <= 49 ? 2 * t + 25 : 1.1 * (t - 50) + 125,
            getSpawnPoints = static t => Math.Max(2f, t / 100f * 6f),
            createUpgrades = TimeChallengeUpgrades.Create23,
        },
        new()
        {
            numHeroes = 4, hasRing = true, targetTotWaveNo = 200, minutes = 25, bg = Environment.Bg.DESERT,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularWolf(), health: 0.1f)],
            getEnemyPower = static t => t switch
            {
                <= 49 => 2.25 * t + 30,
                <= 99 => 1.4 * (t - 50) + 145,
                <= 149 => 1.2 * (t - 100) + 215,
                _ => 0.45 * (t - 150) + 275,
            },
            getSpawnPoints = static t => Math.Max(2f, t / 200f * 6f),
            createUpgrades = TimeChallengeUpgrades.Create24,
        },
        new()
        {
            numHeroes = 1, numDuplicatesTotal = 5, hasRing = false, targetTotWaveNo = 100, minutes = 15, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularMagolies(), gold: 0, damage: 0.03, health: 2.5)],
            getEnemyPower = static t => 0.148 * t + 35.5,
            getSpawnPoints = static t => (t + 1) % 10 * 0.3f + 3f,
            createUpgrades = TimeChallengeUpgrades.Create25,
        },
        new()
        {
            numHeroes = 5, hasRing = false, targetTotWaveNo = 40, minutes = 15, bg = Environment.Bg.DESERT,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularMagolies(), gold: 0, damage: 0.3, health: 5)],
            getEnemyPower = static t => 0.5 * t + 35,
            getSpawnPoints = static t => (t + 1) % 10 * 0.3f + 3f,
            createUpgrades = TimeChallengeUpgrades.Create26,
        },
        new()
        {
            numHeroes = 1, hasRing = false, targetTotWaveNo = 60, minutes = 8, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularBandit(), gold: 0, damage: 0.01f)],
            getEnemyPower = static t => 0.1 * t + 35,
            getSpawnPoints = static _ => 5f,
            createUpgrades = TimeChallengeUpgrades.Create27,
        },
        new()
        {
            numHeroes = 2, numDuplicatesTotal = 5, hasRing = true, targetTotWaveNo = 10, minutes = 10, bg = Environment.Bg.DESERT,
            createEnemies = static () => [Tune(EnemyFactory.CreateDwarfCorrupted(), damage: 0.0001f, gold: 0.0001)],
            getEnemyPower = static t => GetPower(POWERS_28, t),
            getSpawnPoints = static t => Math.Max(2f, t % 5),
            createUpgrades = TimeChallengeUpgrades.Create28,
        },
        new()
        {
            numHeroes = 3, numDuplicatesTotal = 5, hasRing = false, targetTotWaveNo = 50, minutes = 20, bg = Environment.Bg.DUNGEON,
            createEnemies = static () => [Tune(EnemyFactory.CreateRegularMagolies(), damage: 0.25, gold: 10000)],
            getEnemyPower = static t => t switch
            {
                <= 19 => 7 * t + 40,
                <= 29 => 5 * t + 80,
                _ => 1.55 * (t - 30) + 230,
            },
            getSpawnPoints = static t => Math.Max(2f, t % 5 + 1f),
            createUpgrades = TimeChallengeUpgrades.Create29,
        },
    ];

    /// <summary>A restored wave may lie past the table.</summary>
    private static double GetPower(double[] powers, int totWave) => powers[Math.Min(totWave, powers.Length - 1)];

    /// <summary>
    /// Scales a template in place and returns the same object, so that it fits inside a list
    /// expression. The factors multiply what the factory set, and one that is left out stays 1 and
    /// changes nothing. Give it a new enemy each time: tuning one object twice with a damage of 0.5
    /// would leave a quarter. Callers may pass damage by position, so it has to remain the first
    /// factor.
    /// </summary>
    private static EnemyDataBase Tune(EnemyDataBase enemy, double damage = 1, double health = 1, double gold = 1)
    {
        // Some rows pass a float literal such as 0.2f, which widens to about 0.200000003. Dropping
        // the suffix would shift the damage in the last digits.
        enemy.damage *= damage;
        enemy.healthMax *= health;
        // A factor of 0 leaves nothing to drop. The rows that do this offer either no upgrades or
        // upgrades that cost 0, so keep the two in step: a price added there could not be paid
        // from these enemies.
        enemy.goldToDrop *= gold;
        return enemy;
    }

    /// <summary>
    /// The four kinds share one damage factor and keep their factory health and gold. Row 12 passes
    /// 0.025 and row 21 passes 1e-6. Each call builds four new templates, which matters because
    /// SetEnvironments then writes a spawn weight of 1 to every one, giving the kinds equal weight.
    /// </summary>
    private static List<EnemyDataBase> CreateElvesAndDwarves(double damage) =>
    [
        Tune(EnemyFactory.CreateElfSemiCorrupted(), damage),
        Tune(EnemyFactory.CreateElfCorrupted(), damage),
        Tune(EnemyFactory.CreateDwarfSemiCorrupted(), damage),
        Tune(EnemyFactory.CreateDwarfCorrupted(), damage),
    ];

    /// <summary>
    /// Row 15 needs a named method because Tune has no factor for the spawn movement, so the field
    /// is set in a separate statement. It is passed as a method group and runs once per
    /// SetEnvironments call.
    /// </summary>
    private static List<EnemyDataBase> CreateSlowHumans()
    {
        EnemyDataBase human = Tune(EnemyFactory.CreateHumanSemiCorrupted(), damage: 1.5, gold: 0.01);
        // An absolute value that replaces whatever the factory set, unlike the factors above,
        // which scale it.
        human.durSpawnTranslate = 5f;
        return [human];
    }
}
