using System.Collections;
using Engine.Host;
using Newtonsoft.Json;

namespace Core;

// From a save or from nothing to a running game, and the road to the backend's copy of it.
public partial class Main
{
    /// <summary>The game has once received the server's time.</summary>
    public static bool hasEverHadPlayfabTime;

    /// <summary>Until when time away has been paid. It runs with the game; the largest time means not yet set.</summary>
    public static DateTime lastOfflineEarnedTime = DateTime.MaxValue;

    /// <summary>A gift from the backend that the screens offer.</summary>
    public static PlayfabManager.RewardData? rewardToClaim;

    /// <summary>The player does not want to sign in to the platform's game service.</summary>
    public static bool dontTryAuth;
    public static bool dontAskForAuthenticatingPopup;
    public static bool dontStoreAuthenticate;

    /// <summary>Seconds. A check that fails logs in anew, which asks for the next one.</summary>
    private const double PAUSE_AFTER_FAILED_CLOUD_CHECK = 60;

    private double cloudCheckPausesUntil;

    // Plays the newest text that restores. Whatever is passed over or left out is kept aside first.
    public void LoadStoredGame()
    {
        if (Outside.Preferences.DamagedFile is { } damaged)
            SaveLoadManager.setAsideFile = damaged;
        UiManager.stateJustChanged = true;
        foreach (StoredSave save in SaveLoadManager.GetStoredSaves())
        {
            if (TryLoad(save))
                return;
        }

        PlayerStats.lifeTime = 0;
        localSaveDataLifetime = 0;
        StartNewGame();
    }

    private bool TryLoad(StoredSave save)
    {
        if (save.Data == null)
        {
            KeepText(save.Text, "It can not be read.");
            return false;
        }

        try
        {
            LoadSim(save.Data, false);
        }
        catch (Exception e)
        {
            RecordError("Error at Main.Start:", e);
            Log.Error("!!!LOAD FAILED!!! Trying the next older save.");
            Log.Error(e);
            KeepText(save.Text, e.Message);
            return false;
        }

        KeepWhatWasLeftOut(save.Text);
        return true;
    }

    /// <summary>Builds the game from a save, or a new one when there is neither a save nor a game.</summary>
    public void LoadSim(SaveData? saveData, bool fromServer)
    {
        if (saveData == null)
        {
            if (sim == null)
            {
                Log.Message("Save data was null.");
                StartNewGame();
            }

            return;
        }

        // A save that fails half-way must leave the running game as it is.
        Action putBack = SharedState.Remember();
        var loaded = new Simulator();
        try
        {
            SharedState.Reset();
            loaded.skippedEntries.AddRange(SaveNumbers.PutRight(saveData));
            TutorialManager.sim = loaded;
            Simulator.LoadTutorialState(saveData);
            loaded.InitLoad(saveData);
            PlayerStats.Initialize();
            RestorePlayerStats(saveData, loaded);
            PlayerStats.OnSessionStart();
            loaded.CheckTutorialState();
        }
        catch
        {
            putBack();
            throw;
        }

        sim = loaded;
        GameMath.seedArtifact = saveData.seedArtifact;
        GameMath.seedLootpack = saveData.seedLootpack;
        GameMath.seedTrinket = saveData.seedTrinket;
        GameMath.seedCharmpack = saveData.seedCharmpack;
        GameMath.seedCharmdraft = saveData.seedCharmdraft;
        localSaveDataLifetime = saveData.playerStatLifeTime;
        hasEverHadPlayfabTime = saveData.hasEverHadPlayfabTime;
        lastOfflineEarnedTime = new DateTime(Math.Clamp(saveData.lastOfflineEarnedTime, 0, DateTime.MaxValue.Ticks));
        dontStoreAuthenticate = true;
        if (!fromServer)
        {
            dontTryAuth = saveData.dontTryAuth;
            dontAskForAuthenticatingPopup = saveData.dontAskAuth;
        }

        RestoreNotificationSwitches(saveData);
    }

    private static void RestoreNotificationSwitches(SaveData saveData)
    {
        // Saves from before the four switches have one for all.
        int switches = saveData.notifs == int.MinValue && saveData.notifOn ? 0b1111 : saveData.notifs;
        StoreManager.areNotificationsAllowed = saveData.notifOn;
        StoreManager.askedToAllowNotifications = saveData.notifAsked;
        StoreManager.mineNotifications = (switches & 1) != 0;
        StoreManager.specialOffersNotifications = (switches & 2) != 0;
        StoreManager.freeChestsNotifications = (switches & 4) != 0;
        StoreManager.sideQuestNotifications = (switches & 8) != 0;
        if (StoreManager.areNotificationsAllowed)
            StoreManager.RegisterForNotifications();
    }

    private void StartNewGame()
    {
        sim = new Simulator();
        TutorialManager.sim = sim;
        sim.InitZero();
        PlayerStats.Initialize();
        PlayerStats.OnSessionStart();
        hasEverHadPlayfabTime = false;
        lastOfflineEarnedTime = DateTime.MaxValue;
        dontStoreAuthenticate = true;
        dontTryAuth = false;
        dontAskForAuthenticatingPopup = false;
        StoreManager.areNotificationsAllowed = false;
        StoreManager.askedToAllowNotifications = false;
    }

    private void OnGameReplaced()
    {
        ApplyOptions();
        uiManager.ShowOtherGame(sim);
    }

    public void LoadPlayerStats(SaveData saveData) => RestorePlayerStats(saveData, sim);

    private static void RestorePlayerStats(SaveData saveData, Simulator sim)
    {
        PlayerStats.lifeTime = saveData.playerStatLifeTime;
        PlayerStats.numLogins = saveData.playerStatNumLogins;
        PlayerStats.spentCredits = saveData.playerStatSpentCredits;
        PlayerStats.spentMyth = saveData.playerStatSpentMyth;
        PlayerStats.spentScraps = saveData.playerStatSpentScraps;
        PlayerStats.spentTokens = saveData.playerStatSpentTokens;
        PlayerStats.spentAeons = saveData.playerStatSpentAeons;
        PlayerStats.numAdDragonCatch = saveData.playerStatNumAdDragonCatch;
        PlayerStats.numAdDragonMiss = saveData.playerStatNumAdDragonMiss;
        PlayerStats.numAdAccept = saveData.playerStatNumAdAccept;
        PlayerStats.numAdCancel = saveData.playerStatNumAdCancel;
        PlayerStats.numFreeCredits = saveData.playerStatNumFreeCredits;
        PlayerStats.numTotTap = saveData.playerStatNumTotTap;
        PlayerStats.numUsedMerchantItems = saveData.playerStatNumUsedMerchantItems ?? PlayerStats.numUsedMerchantItems;
        foreach ((int number, bool isEarned) in saveData.achievements ?? [])
        {
            Log.Guard(() =>
            {
                string id = SaveLoadManager.ConvertAchievementId(number);
                if (PlayerStats.achievements.Find(family => family.ContainsKey(id)) is { } family)
                    family[id] = isEarned;
            });
        }

        PlayerStats.iapsMade.AddRange(saveData.iapsMade ?? []);
        PlayerStats.numTrinketPacksOpened = saveData.numTrinketPacksOpened;
        PlayerStats.numTotalDailySkip = saveData.totalDailySkip;
        PlayerStats.numTotalDailyCompleted = saveData.totalDailyCompleted;
        PlayerStats.allTimeCharmPacksOpened = saveData.allTimeCharmPacksOpened;
        PlayerStats.allTimeFlashOffersPurchased = saveData.allTimeFlashOffersPurchased;

        // What the game itself shows was earned, whatever the flags say.
        PlayerStats.OnTap();
        PlayerStats.OnArtifactCraft(sim.GetArtifactTotalQuality(), sim.artifacts.Count);
        PlayerStats.OnHeroEvolve(sim.allHeroes);
        PlayerStats.OnPrestige(sim.numPrestiges);
        PlayerStats.OnChallengeWin(PlayerStats.GetNumChallengesWon(sim));
        PlayerStats.CheckDailtyQuestAchievement(PlayerStats.numTotalDailyCompleted);
        PlayerStats.OnRuneBought(sim.boughtRunes.Count);
    }

    /// <summary>Signs in and logs in; a successful login asks for one look at the cloud data.</summary>
    public IEnumerator InitPlayfab()
    {
        for (int i = 0; i < 3; i++)
            yield return null;
        yield return Wait.Seconds(0.2f);
        if (dontTryAuth)
        {
            PlayfabManager.Login(static () => { }, true);
            yield break;
        }

        StoreManager.Authenticate(true, static () =>
        {
            if (StoreManager.IsAuthed())
                PlayerStats.CheckAchievements();
            PlayfabManager.Login(static () => { }, true);
        });
    }

    public void FacebookInitAndActivate() => Outside.Attribution?.Track("facebook", "activate_app", new Dictionary<string, string>());

    public void CheckPlayfabData()
    {
        Log.Message("Checking playfab data...");
        cloudCheckPausesUntil = Clock.UnscaledTime + PAUSE_AFTER_FAILED_CLOUD_CHECK;
        PlayfabManager.AskTitleData();
        PlayfabManager.AskPlayerData((isDataSuccess, saveData, rewardData) =>
        {
            if (isDataSuccess)
            {
                cloudCheckPausesUntil = 0;
                Log.Guard(() => ConsiderCloudSave(saveData));
                rewardToClaim = rewardData ?? rewardToClaim;
            }

            EarnOfflineWhenTimeIsKnown();
        });
    }

    private void ConsiderCloudSave(SaveData? saveData)
    {
        // A version that is no version counts as too old.
        if (saveData == null
            || !PlayfabManager.IsVersion(saveData.gameVersion)
            || GameMath.CompareVersions(saveData.gameVersion!, Cheats.lastVersionToClearSave) == GameMath.VersionComparisonResult.OLD)
            return;

        if (PlayfabManager.IsFromNewerVersion(saveData))
        {
            PlayfabManager.haveReceivedSaveDataFromFutureVersion = true;
            Log.Message("Playfab: the save data we got was from a new version. It will not be loaded. Playfab data shall not be overwritten");
        }
        else if ((float)localSaveDataLifetime < saveData.playerStatLifeTime)
        {
            AdoptCloudSave(saveData);
        }
    }

    private void AdoptCloudSave(SaveData saveData)
    {
        string? ownFile = null;
        if (isPlayedHere
            && !SaveLoadManager.SetAside(
                SaveLoadManager.GetJsonOfCurrentState(sim, hasEverHadPlayfabTime, lastOfflineEarnedTime),
                "A longer game came from the cloud.",
                out ownFile))
        {
            // Until it can be adopted, nothing may replace it: the next save asks for another look instead.
            PlayfabManager.haveReceivedAnySaveData = false;
            return;
        }

        // Taken now, since the restored game takes over the record's lists.
        string text = JsonConvert.SerializeObject(saveData);
        bool goesOnFromHere = GoesOnFromHere(saveData);
        try
        {
            LoadSim(saveData, true);
        }
        catch
        {
            // What this build cannot play it must not replace either.
            PlayfabManager.haveReceivedSaveDataFromFutureVersion = true;
            throw;
        }

        // The first one tells where a game began.
        PlayfabManager.allPlayfabIds = [.. (saveData.allPlayfabIds ?? []).Union(PlayfabManager.allPlayfabIds ?? [])];
        isPlayedHere = false;
        // A game that was never saved has only just begun.
        if (!goesOnFromHere && SaveLoadManager.HasSave())
            SaveLoadManager.replacedFile = ownFile ?? SaveLoadManager.replacedFile;
        KeepWhatWasLeftOut(text);
        OnGameReplaced();
    }

    // These only grow, and not by themselves: a game with less of one was played beside this one, or begun anew. One that
    // began as another player's didn't go on from here, however much it has.
    private bool GoesOnFromHere(SaveData other) =>
        PlayfabManager.allPlayfabIds?.FirstOrDefault() == other.allPlayfabIds?.FirstOrDefault()
        && other.numPrestiges >= sim.numPrestiges
        && other.playerStatSpentCredits >= PlayerStats.spentCredits
        && other.playerStatSpentMyth >= PlayerStats.spentMyth
        && other.playerStatSpentScraps >= PlayerStats.spentScraps
        && other.playerStatSpentTokens >= PlayerStats.spentTokens
        && other.playerStatSpentAeons >= PlayerStats.spentAeons;

    // The next save knows nothing of it any more.
    private void KeepWhatWasLeftOut(string text)
    {
        if (sim.skippedEntries.Count > 0)
            KeepText(text, "Left out: " + string.Join(", ", sim.skippedEntries));
    }

    // Where the disk refuses a copy, the text stays in the store, beside the save that takes its place.
    private static void KeepText(string text, string reason)
    {
        if (SaveLoadManager.SetAside(text, reason))
            return;
        Outside.Preferences.SetString("set_aside_" + GameMath.GetNow().Ticks, text);
        SaveLoadManager.setAsideFile = Outside.Preferences.Folder;
    }
}
