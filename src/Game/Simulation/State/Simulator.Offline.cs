namespace Simulation;

// What the worlds earn while the player is away.
public partial class Simulator
{
    private const float OFFLINE_STEP = 0.5f;

    /// <summary>Steps a copy of the game through the time away.</summary>
    public void CalculateOffline(float timeInSecondsSinceSave, out Dictionary<GameMode, double> goldEarnings, out Dictionary<GameMode, int> totWaves)
    {
        goldEarnings = [];
        totWaves = [];
        foreach (World world in allWorlds)
        {
            if (!world.activeChallenge.doesUpdateInBg)
                continue;
            world.gold.InitZero();
            world.autoUpgradeDisabled = true;
            world.raidChestDisabled = true;
            if (!hasCompass)
                world.StopStageProgression();
            try
            {
                for (float time = 0f; time < timeInSecondsSinceSave; time += OFFLINE_STEP)
                {
                    world.Update(OFFLINE_STEP, null);
                    world.sounds.Clear();
                }
            }
            catch (Exception e)
            {
                // The player gets what the world had earned by then.
                Engine.Host.Log.Error(e);
            }

            goldEarnings[world.gameMode] = TutorialManager.first == TutorialManager.First.FIN
                ? world.gold.GetAmount() * PlayfabManager.titleData.offlineEarningsFactor * universalTotalBonus.goldOfflineFactor
                : 0;
            if (hasCompass && world.activeChallenge.HasWaveProgression())
                totWaves[world.gameMode] = world.activeChallenge.GetTotWave();
        }
    }

    public void AddOfflineGolds(Dictionary<GameMode, double> offlineEarnings, float offlineEarningsFactor)
    {
        foreach (World world in allWorlds)
        {
            if (offlineEarnings.TryGetValue(world.gameMode, out double gold))
                world.offlineGold += gold * offlineEarningsFactor;
        }
    }

    public void AddOfflineCooldowns(float timeDecrement)
    {
        foreach (World world in allWorlds)
        {
            if (!world.activeChallenge.doesUpdateInBg)
                continue;
            foreach (Hero hero in world.heroes)
                hero.DecreaseUltiCooldown(timeDecrement);
            if (world.activeChallenge is ChallengeStandard standard && standard.IsThereAliveNonleavingBoss())
                standard.DecreaseTimeLeftBoss(timeDecrement);
        }
    }

    /// <summary>Lets every world jump to the wave that its copy has reached.</summary>
    public void AddOfflineTotWavesAdvances(Dictionary<GameMode, int> inc)
    {
        foreach (World world in allWorlds)
        {
            if (inc.TryGetValue(world.gameMode, out int wave) && wave > world.activeChallenge.GetTotWave())
            {
                world.offlineWaveProgression += wave - world.activeChallenge.GetTotWave();
                world.activeChallenge.LoadTotWave(wave);
            }
        }
    }
}
