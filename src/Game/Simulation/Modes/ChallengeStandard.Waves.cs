namespace Simulation;

/// <summary>The road through the waves, and what each of them holds.</summary>
public partial class ChallengeStandard
{
    private const int MIN_TOT_WAVE_FOR_CHEST_RAID = 22;
    private const int NUM_RAID_CHESTS = 5;
    private const int MIN_TOT_WAVE_FOR_BOSS_MYTHSTONES = 275;
    private const int NUM_STAGES_PER_ENVIRONMENT = 20;

    public override void Update(float dt)
    {
        UpdateEnemies(dt);
        goToBossCooldown -= dt;
        if (IsThereAliveEnemy())
        {
            UpdateBossTimer(dt);
            return;
        }

        timeLeftBoss = 0;
        if (world.isRainingGlory || TutorialManager.IsPaused())
            return;

        timeCounterWithoutAliveEnemy += dt;
        if (IsSpawningFast(world.GetStageNumber()))
            timeCounterWithoutAliveEnemy += dt * FAST_SPAWN_RATIO;

        bool wasBossWave = IsBossWave(totWave);
        float wait = wasBossWave ? DUR_BEFORE_ENEMY_SPAWN_BOSS + DUR_BEFORE_ENEMY_SPAWN_WAVE : DUR_BEFORE_ENEMY_SPAWN_WAVE;
        if (timeCounterWithoutAliveEnemy < wait && !TutorialManager.ShouldEnemiesSpawnWithoutWaiting())
            return;

        timeCounterWithoutAliveEnemy = 0;
        justFinishedBossWave = wasBossWave;
        AdvanceWave();
        justFinishedBossWave = false;
        if (!wasBossWave)
            HoldWaveForTutorial();
    }

    public void AdvanceWave()
    {
        if (!hasComeFromBoss)
        {
            int oldTotWave = totWave;
            if (world.canProgressStage)
                CountWave();
            if (allEnvironments.Count > 1 && GetEnvironment(totWave) != GetEnvironment(oldTotWave))
            {
                activeEnv = GetEnvironment(totWave);
                world.OnEnvironmentIsToChange();
            }
        }

        CreateNewEnemies();
        OnNewWave();
        if (justFinishedBossWave)
            OnNewStage();
        // Artifacts may skip the first wave of a stage.
        if (justFinishedBossWave || IsFirstWaveAfterBoss(totWave))
            world.shouldSoftSave = true;
    }

    public void CreateNewEnemies()
    {
        if (totWave <= 0)
            totWave = 1;
        int stage = GetStageNo(totWave);
        double power = stage;
        float budget = stage % NUM_STAGES_PER_ENVIRONMENT * 0.5f + 1.8f;

        if (IsBossWave(totWave))
            budget -= MakeBoss(stage, power).spawnWeight;
        else if (TryMakeChests(power))
            budget = 0;
        MakeEnemiesByBudget(budget, power);
        SpawnNewEnemies(IsSpawningFast(stage) ? FAST_SPAWN_RATIO : 0f);
    }

    /// <summary>Chests stay away while the offline time is re-simulated.</summary>
    public float GetRaidChestChance() => world.raidChestDisabled ? 0 : world.universalBonus.treasureRaidChance;

    public float GetChestChance() =>
        PlayfabManager.titleData.goblinChestAppear * world.universalBonus.chestChanceFactor * (1 + world.buffTotalEffect.chestChanceAdd);

    private bool IsSpawningFast(int stage) => stage < world.GetSpawnSpeedBelowStage();

    private void UpdateBossTimer(float dt)
    {
        if (!IsThereAliveNonleavingBoss())
        {
            timeLeftBoss = 0;
            return;
        }

        timeLeftBoss -= dt;
        if (timeLeftBoss <= 0)
            LeaveBoss();
    }

    /// <summary>Until the first tutorial has sold a hero the first wave repeats; then the next one is the first boss.</summary>
    private void HoldWaveForTutorial()
    {
        if (!TutorialManager.ShouldIncrementTotWave())
            totWave = 1;
        if (TutorialManager.first == TutorialManager.First.FIGHT_HERO && totWave < NUM_WAVES_PER_STAGE - 1)
            totWave = NUM_WAVES_PER_STAGE - 1;
    }

    private void CountWave()
    {
        bool wasBossWave = IsBossWave(totWave);
        bool isNextBossEpic = IsBossEpicWave(totWave + NUM_WAVES_PER_STAGE);
        totWave++;
        if (wasBossWave && !isNextBossEpic && world.GetStageNumber() < world.GetStageSkipNumber() && GameMath.Roll(world.GetStageSkipChance()))
        {
            world.skippedStageNo = GetStageNo(totWave);
            totWave += NUM_WAVES_PER_STAGE;
            world.dailyQuestPassStageCounter++;
        }

        if (!IsBossWave(totWave) && GameMath.Roll(world.GetWaveSkipChance()))
            totWave++;
    }

    private bool TryMakeChests(double power)
    {
        EnemyDataBase? chest = activeEnv.enemyChest;
        if (chest == null)
            return false;
        if (totWave >= MIN_TOT_WAVE_FOR_CHEST_RAID && justFinishedBossWave && GameMath.Roll(GetRaidChestChance()) && IsTutorialOver())
        {
            for (int i = 0; i < NUM_RAID_CHESTS; i++)
                MakeEnemy(chest, power).isChestRaid = true;
            return true;
        }

        if (!GameMath.Roll(GetChestChance()) || !IsTutorialOver())
            return false;
        MakeEnemy(chest, power);
        return true;
    }

    private EnemyDataBase MakeBoss(int stage, double power)
    {
        timeLeftBoss = GetBossDuration();
        bool isEpic = IsBossEpicWave(totWave);
        List<EnemyDataBase> kinds = isEpic ? activeEnv.enemiesEpic! : activeEnv.enemiesBoss!;
        EnemyDataBase template = kinds[GameMath.GetRandomInt(0, kinds.Count, GameMath.RandType.NoSeed)];
        bossName = template.name;
        Enemy boss = MakeEnemy(template, power);
        if (isEpic && totWave >= MIN_TOT_WAVE_FOR_BOSS_MYTHSTONES)
            boss.mythstone = world.GetEpicBossMythstoneDrop(stage) * world.universalBonus.prestigeMythFactor;
        return template;
    }

    private static bool IsTutorialOver() => TutorialManager.first == TutorialManager.First.FIN;
}
