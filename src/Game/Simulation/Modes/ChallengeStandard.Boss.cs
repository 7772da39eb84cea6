namespace Simulation;

/// <summary>The boss fight: its timer, leaving it and coming back.</summary>
public partial class ChallengeStandard
{
    public float GetBossDuration() => durBossBattle + world.universalBonus.bossTimeAdd;

    public override float GetBossTimeRatio() => timeLeftBoss / GetBossDuration();

    /// <summary>Time that passed while the player was away.</summary>
    public void DecreaseTimeLeftBoss(float timeDecrement) => timeLeftBoss -= timeDecrement;

    public bool IsThereAliveNonleavingBoss() => FindFightingBoss() != null;

    public Enemy GetBoss() => FindBoss() ?? throw new InvalidOperationException("There is no boss on the line.");

    /// <summary>The boss has fallen, and the next stage has not begun.</summary>
    public bool HasJustBeatenBoss() => totWave > 0 && IsBossWave(totWave) && !IsThereAliveNonleavingBoss();

    /// <summary>Nobody fights a beaten boss again, nor is paid for him twice.</summary>
    public override int GetTotWaveToSave() => HasJustBeatenBoss() ? totWave + 1 : totWave;

    public bool HasBoss() => FindBoss() != null;

    public bool HasEpicBoss() => IsBossEpicWave(totWave) && HasBoss();

    public override bool CanGoToBoss() => hasComeFromBoss && goToBossCooldown <= 0 && !IsThereAliveNonleavingBoss();

    public override void GoToBoss()
    {
        enemies.Clear();
        hasComeFromBoss = false;
        goToBossCooldown = GO_TO_BOSS_COOLDOWN_MAX;
        totWave++;
        CreateNewEnemies();
        TutorialManager.PressedFightBossButton();
    }

    public override bool CanLeaveBoss() => IsBossWave(totWave);

    /// <summary>Without a boss to leave nothing happens: a dead or leaving one has already decided the wave.</summary>
    public override void LeaveBoss()
    {
        Enemy? boss = FindFightingBoss();
        if (boss == null)
            return;
        boss.Leave();
        hasComeFromBoss = true;
        totWave--;
        world.AddSoundEvent(new SoundEventSound(SoundType.UI, "", false, 0f, new SoundDelayed(0.1f, SoundArchieve.inst.uiLeaveBoss, 1f)));
    }

    private Enemy? FindBoss()
    {
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].IsBoss())
                return enemies[i];
        }

        return null;
    }

    private Enemy? FindFightingBoss()
    {
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].IsBoss() && enemies[i].IsAlive() && !enemies[i].IsLeaving())
                return enemies[i];
        }

        return null;
    }
}
