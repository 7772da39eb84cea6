namespace Simulation;

/// <summary>
/// The endless adventure. One number counts all waves: every eleventh is a boss wave, every fifth boss is epic.
/// </summary>
public partial class ChallengeStandard : Challenge
{
    public const int NUM_WAVES_PER_STAGE = 11;
    public const float DUR_BEFORE_ENEMY_SPAWN_WAVE = 0.1f;
    public const float DUR_BEFORE_ENEMY_SPAWN_BOSS = 2.6f;
    public const float GO_TO_BOSS_COOLDOWN_MAX = 10f;
    private const int NUM_WAVES_PER_ENVIRONMENT = 220;
    private const int NUM_STAGES_PER_EPIC_BOSS = 5;

    public int minTotWaveForPrestige;
    public float durBossBattle;
    public int totWave;
    public float timeCounterWithoutAliveEnemy;
    /// <summary>0 while no living boss is on the line.</summary>
    public float timeLeftBoss;
    /// <summary>The boss of this stage was left: the wave before it is repeated until the player goes back.</summary>
    public bool hasComeFromBoss;
    public float goToBossCooldown;
    public string bossName;
    /// <summary>True only while the wave after a boss wave is being made.</summary>
    public bool justFinishedBossWave;

    public static int GetStageNo(int totWave) => totWave / NUM_WAVES_PER_STAGE;

    public static int GetWaveNo(int totWave) => totWave % NUM_WAVES_PER_STAGE;

    public static bool IsBossWave(int totWave) => GetWaveNo(totWave) == 0;

    public static bool IsBossEpicWave(int totWave) => IsBossWave(totWave) && GetStageNo(totWave) % NUM_STAGES_PER_EPIC_BOSS == 0;

    public static bool IsLastWaveBeforeBoss(int totWave) => IsBossWave(totWave + 1);

    public static bool IsFirstWaveAfterBoss(int totWave) => IsBossWave(totWave - 1);

    public override void Init(World world)
    {
        base.Init(world);
        doesUpdateInBg = true;
        hasRing = true;
        heroesCanRevive = true;
        numHeroesMin = 0;
        numHeroesMax = 5;
        minTotWaveForPrestige = 331;
        durBossBattle = 30f;
        buffDataReviveInvulnerability = new BuffDataInvulnerability(5f) { id = BuffIds.Invulnerability5 };
        allUpgrades = StandardUpgrades.Create();
    }

    public override void SetEnvironments()
    {
        EnemyDataBase bossHuman = EnemyFactory.CreateBossHuman();
        EnemyDataBase bossElf = EnemyFactory.CreateBossElf();
        EnemyDataBase bossDwarf = EnemyFactory.CreateBossDwarf();
        EnemyDataBase epicOrc = EnemyFactory.CreateEpicBossOrc();
        EnemyDataBase epicMagolis = EnemyFactory.CreateEpicBossMagolis();
        EnemyDataBase chest = EnemyFactory.CreateChest();
        allEnvironments =
        [
            new Environment(
                Environment.Bg.VILLAGE,
                [EnemyFactory.CreateHumanSemiCorrupted(), EnemyFactory.CreateHumanCorrupted(), EnemyFactory.CreateRegularBandit()],
                [bossHuman],
                [epicOrc],
                chest),
            new Environment(
                Environment.Bg.FOREST,
                [EnemyFactory.CreateElfCorrupted(), EnemyFactory.CreateElfSemiCorrupted(), EnemyFactory.CreateRegularWolf()],
                [bossElf],
                [epicOrc],
                chest),
            new Environment(
                Environment.Bg.DEAD_LAND,
                [EnemyFactory.CreateDwarfSemiCorrupted(), EnemyFactory.CreateDwarfCorrupted()],
                [bossDwarf],
                [epicMagolis],
                chest),
            new Environment(
                Environment.Bg.LAVA,
                [EnemyFactory.CreateRegularSpider(), EnemyFactory.CreateRegularBat(), EnemyFactory.CreateRegularMagolies()],
                [EnemyFactory.CreateBossOrc(), bossHuman, bossDwarf, bossElf],
                [epicMagolis],
                chest),
        ];
        activeEnv = allEnvironments[0];
    }

    public override void Reset()
    {
        base.Reset();
        waveTotHealthMax = 0;
        totWave = 0;
        timeCounterWithoutAliveEnemy = 0;
        timeLeftBoss = 0;
        hasComeFromBoss = false;
        enemies.Clear();
        activeEnv = GetEnvironment(totWave);
    }

    public override bool HasWaveProgression() => true;

    public override bool HasTargetTotWave() => false;

    public override int GetTotWave() => totWave;

    public override int GetStageNumber() => GetStageNo(totWave);

    public override int GetWaveNumber() => GetWaveNo(totWave);

    public override string GetWaveName()
    {
        if (IsBossWave(totWave))
            return LM.Get(IsBossEpicWave(totWave) ? "UI_BOSS_EPIC" : "UI_BOSS");
        return string.Format(LM.Get("UI_WAVE_X"), GetWaveNumber(), NUM_WAVES_PER_STAGE - 1);
    }

    public override string GetWaveProgress() =>
        IsBossWave(totWave) ? LM.Get("UI_BOSS") : string.Format("({0}/{1})", GetWaveNumber(), NUM_WAVES_PER_STAGE - 1);

    public override void LoadTotWave(int newTotWave)
    {
        enemies.Clear();
        totWave = newTotWave;
        activeEnv = GetEnvironment(totWave);
        timeLeftBoss = 0;
        hasComeFromBoss = false;
        if (!TutorialManager.IsPaused())
            CreateNewEnemies();
    }

    public override bool CanPrestigeNowExceptRainingGlory() => totWave >= minTotWaveForPrestige;

    public override int GetPrestigeReqStageNo() => GetStageNo(minTotWaveForPrestige);

    public override double GetNumMythstonesOnPrestigePure()
    {
        int stage = GetStageNo(totWave);
        if (IsBossWave(totWave))
            stage--;
        return Math.Floor(GameMath.PowInt(1.017, stage - GetPrestigeReqStageNo()) * stage);
    }

    public override double GetNumMythstonesOnPrestige() => GetNumMythstonesOnPrestigePure() * world.universalBonus.prestigeMythFactor;

    public override double GetNumMythstonesOnPrestigeArtifactBonus() => GetNumMythstonesOnPrestige() - GetNumMythstonesOnPrestigePure();

    public override void Prestige()
    {
        base.Prestige();
        enemies.Clear();
        totWave = 0;
    }

    public override void DEBUGreset()
    {
        enemies.Clear();
        timeLeftBoss = 0;
        hasComeFromBoss = false;
        totWave = 0;
        timeCounterWithoutAliveEnemy = 0;
    }

    public override void DEBUGchangeStage(int numStageChange)
    {
        enemies.Clear();
        totWave = Math.Max(0, totWave + numStageChange);
        activeEnv = GetEnvironment(totWave);
        timeLeftBoss = 0;
        hasComeFromBoss = false;
        CreateNewEnemies();
    }

    private static int GetEnvironmentNo(int totWave) => (totWave - 1) / NUM_WAVES_PER_ENVIRONMENT;

    private Environment GetEnvironment(int totWave) => allEnvironments[GetEnvironmentNo(totWave) % allEnvironments.Count];
}
