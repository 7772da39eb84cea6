using Engine.Host;

namespace Core;

// When the game is saved, and what happens when the player leaves and comes back.
public partial class Main
{
    /// <summary>At most one closing save runs between two frames.</summary>
    public bool justTriedSaving;

    private bool areNotesPlanned;

    /// <summary>How long a soft save has been pending.</summary>
    public float softSaveTimer;

    private void SaveWhenDue(float dt)
    {
        foreach (World world in sim.allWorlds)
        {
            if (world.shouldSave)
            {
                TrySave();
                break;
            }

            if (world.shouldSoftSave)
            {
                softSaveTimer += dt;
                if (softSaveTimer > SOFT_SAVE_COOLDOWN)
                {
                    Log.Message("SOFT SAVING");
                    TrySave();
                    break;
                }
            }
        }

        SaveLoadManager.timeSinceLastSave += dt;
        if (SaveLoadManager.timeSinceLastSave >= SaveLoadManager.SAVE_PERIOD)
            TrySave();
    }

    /// <summary>Saves now, unless the backend demands another version of the game.</summary>
    public void TrySave()
    {
        if (sim == null || PlayfabManager.forceUpdate)
            return;
        softSaveTimer = 0f;
        foreach (World world in sim.allWorlds)
        {
            world.shouldSave = false;
            world.shouldSoftSave = false;
        }

        SaveLoadManager.timeSinceLastSave = 0f;
        try
        {
            SaveLoadManager.Save(sim, hasEverHadPlayfabTime, lastOfflineEarnedTime);
        }
        catch (Exception e)
        {
            Log.Error("Game could not be saved due to error:");
            Log.Error(e);
        }
    }

    public void OnAppQuit()
    {
        if (RewardedAdManager.inst != null)
            RewardedAdManager.inst.hasBeenWatchingAdWithoutIntermission = false;
        if (sim != null)
            SaveForClosing();
    }

    public void OnAppFocus(bool focus)
    {
        TutorialManager.isSeen = focus;
        if (sim == null)
            return;
        if (focus)
        {
            RemoveNotes();
            TrustedTime.Refresh();
        }
        else
        {
            SaveForClosing();
            Outside.Preferences.Flush();
        }

        SetAppSleep(sim);
    }

    public void OnAppPause(bool paused)
    {
        if (sim == null)
            return;
        if (RewardedAdManager.inst is { } ads && ads.IsWatchingAnyAd())
            ads.hasBeenWatchingAdWithoutIntermission = false;
        if (paused)
        {
            SaveForClosing();
            Outside.Preferences.Flush();
        }
        else
        {
            UiManager.resetButtonStates = true;
            PlayerStats.OnSessionStart();
            FacebookInitAndActivate();
            cloudCheckPausesUntil = 0;
            FrameTasks.Run(InitPlayfab());
            RemoveNotes();
        }

        SetAppSleep(sim);
    }

    private void SaveForClosing()
    {
        if (justTriedSaving)
            return;
        justTriedSaving = true;
        Log.Guard(sim.PrepareForCloseAndSave);
        TrySave();
        if (!areNotesPlanned)
            Log.Guard(SetNotifitifications);
    }

    // The computer may sleep and wake behind a minimised window: what hangs there stays until somebody looks.
    private void RemoveNotes()
    {
        if (!Desktop.IsShown)
            return;
        areNotesPlanned = false;
        StoreManager.CancelNotifications();
    }

    /// <summary>Plans the messages for the time the player is away.</summary>
    public void SetNotifitifications()
    {
        const double NONE = -1;
        const double TOO_SOON = 5;
        areNotesPlanned = TrustedTime.IsReady();
        double mines = NONE;
        double sideQuest = NONE;
        if (TrustedTime.IsReady())
        {
            if (sim.hasDailies && sim.dailyQuest == null)
            {
                double remaining = DailyQuest.GetTimeBetweenQuests() - GameMath.DeltaTimeInSecs(TrustedTime.Get(), sim.dailyQuestCollectedTime);
                sideQuest = remaining < TOO_SOON ? NONE : remaining;
            }

            foreach (Mine mine in (Mine[])[sim.mineScrap, sim.mineToken])
            {
                double time = sim.GetTimeToCollectMine(mine);
                if (mine.unlocked && time > TOO_SOON && (mines == NONE || time < mines))
                    mines = time;
            }
        }

        StoreManager.SetNotifications(sim.GetTimeForNextFreeLootpack(), sim.GetTimeForNextShopOffer(), mines, sideQuest);
    }

    // The player asked for a new beginning; the old game stays on the backend and beside the new one.
    private void DeleteGame()
    {
        hardReset = false;
        string oldGame = SaveLoadManager.GetJsonOfCurrentState(sim, hasEverHadPlayfabTime, lastOfflineEarnedTime);
        if (!SaveLoadManager.SetAside(oldGame, "The player began anew.", out _))
        {
            SaveLoadManager.hasSaveFailed = true;
            return;
        }

        PlayfabManager.SaveAsOld(oldGame);
        Outside.Preferences.DeleteAll();
        double lifeTime = PlayerStats.lifeTime;
        PlayerStats.ResetSoft();
        PlayerStats.lifeTime = lifeTime;
        StartNewGame();
        OnGameReplaced();
        SaveLoadManager.Save(sim, hasEverHadPlayfabTime, lastOfflineEarnedTime);
    }
}
