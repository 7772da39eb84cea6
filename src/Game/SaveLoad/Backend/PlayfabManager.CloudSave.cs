/*
 * Reads the player's save and reward from the backend and uploads saves, logging in again and
 * trying once more after an error. Reading comes first: until haveReceivedAnySaveData is set,
 * which ReadCloudSave does, Save uploads nothing and only asks for a look at the cloud.
 * knownCloudSave links the two directions. An upload to the main key passes through
 * CompareWithCloudSave, which overwrites that known text, or a readable game played no longer than
 * this one, and leaves anything else in place.
 */
using Engine.Host;
using Newtonsoft.Json;

namespace SaveLoad;

public static partial class PlayfabManager
{
    /// <summary>Seconds. A synchronised folder may hold half a save for a while, but not for ever.</summary>
    private const double UNREADABLE_SAVE_PERIOD = 600;

    private static readonly UpdateTexts saveTexts = new("Save", "Saved successfully.", "Error during Save: ");
    private static readonly UpdateTexts eraseTexts = new("Erase Reward", "Erased reward successfully.", "Error while erasing reward: ");

    // The cloud save as this process last read or wrote it; another text there is another installation's.
    private static string? knownCloudSave;

    /// <summary>
    /// Clock time of the first unreadable answer; null again once a save has been read or the
    /// unreadable text has been given up.
    /// </summary>
    private static double? unreadableSince;

    /// <summary>
    /// UpdateUserData takes Success and Error for the messages of the first try and Name for those
    /// of the second.
    /// </summary>
    private sealed record UpdateTexts(string Name, string Success, string Error);

    /// <summary>
    /// False means that the login or the second request failed. True with a null save can mean that
    /// there is none or that it is still unreadable; haveReceivedAnySaveData tells whether uploads
    /// may begin.
    /// </summary>
    public static void AskPlayerData(Action<bool, SaveData?, RewardData?> callback)
    {
        Log.Message("Playfab: Asking save data...");
        WhenLoggedIn("Asking save data", () =>
        {
            Log.Message("Playfab: Asking save data after login...");
            GetUserData(isRetry: false);
        }, Fail);

        void GetUserData(bool isRetry) =>
            Outside.Backend.GetUserData([SAVE_DATA_ID, REWARD_DATA_ID], OnPlayerData, error =>
            {
                if (isRetry)
                {
                    Fail();
                    return;
                }
                Log.Warning("Playfab: Error to get player data: " + error.Message);
                LogInAgain(() =>
                {
                    // LogInAgain calls back after a failed login too, so the state decides whether
                    // a second request is worth sending. isRetry stops the round there.
                    if (loginState == LoginState.COMPLETED_FAIL)
                        Fail();
                    else
                        GetUserData(isRetry: true);
                });
            });

        void OnPlayerData(Dictionary<string, string> data)
        {
            Log.Message($"Playfab: Got Player Data with {data.Count} keys:");
            callback(true, ReadCloudSave(data), ReadReward(data));
        }

        void Fail() => callback(false, null, null);
    }

    /// <summary>Uploads the save. Refused while the copy there is unknown, newer or longer played.</summary>
    public static void Save(string json, Action? onSuccess) => Save(json, SAVE_DATA_ID, onSuccess);

    /// <summary>Keeps the state of a game that the player deletes.</summary>
    public static void SaveAsOld(string json) => Save(json, SAVE_DATA_OLD_ID, null);

    public static void Save(string json, string playfabDataId, Action? onSuccess)
    {
        // An upload before the cloud copy has been looked at could overwrite progress unseen. The
        // save is dropped, not queued, and onSuccess is not called.
        if (!haveReceivedAnySaveData)
        {
            Log.Warning("SAVE ERROR: We didn't receive any save data from server.");
            checkForPlayfabData = true;
            return;
        }
        if (haveReceivedSaveDataFromFutureVersion)
        {
            Log.Warning("SAVE ERROR: Save data was a future version..");
            return;
        }
        Log.Message("Playfab: Saving to " + playfabDataId + "...");

        // Until the upload, the cloud's longer game may take this one's place.
        (string? known, float playTime) = (knownCloudSave, (float)PlayerStats.lifeTime);
        WhenLoggedIn("Saving", () =>
        {
            Log.Message("Save after login called.");
            // Only the main key is compared first; the other key is overwritten without a look.
            if (playfabDataId == SAVE_DATA_ID)
                CompareWithCloudSave(Upload, known, playTime);
            else
                Upload();
        }, () => Log.Warning("Couldn't save! Cannot login to Playfab."));

        void Upload() => UpdateUserData(new Dictionary<string, string> { [playfabDataId] = json }, saveTexts, () =>
        {
            // Without this, the next comparison would take our own upload for another
            // installation's save and judge it by play time.
            if (playfabDataId == SAVE_DATA_ID)
                knownCloudSave = json;
            onSuccess?.Invoke();
        }, () => { });
    }

    public static void EraseReward(Action<bool> callback) => WhenLoggedIn("EraseReward", () =>
    {
        Log.Message("Playfab: Erasing reward data...");
        // The key stays, with an empty text, which ReadReward treats as no reward.
        UpdateUserData(new Dictionary<string, string> { [REWARD_DATA_ID] = "" }, eraseTexts, () => callback(true), () => callback(false));
    }, () => callback(false));

    /// <summary>Writes per-player data; after an error logs in again and sends the same once more.</summary>
    private static void UpdateUserData(Dictionary<string, string> data, UpdateTexts texts, Action onSuccess, Action onFailure) =>
        Outside.Backend.UpdateUserData(data, () =>
        {
            Log.Message("Playfab: " + texts.Success);
            onSuccess();
        }, error =>
        {
            Log.Warning("Playfab: " + texts.Error + error.Message);
            // The second try is sent whether or not the login worked; if it did not, the error of
            // that try is what reaches onFailure.
            LogInAgain(() => Outside.Backend.UpdateUserData(data, () =>
            {
                Log.Message("Playfab: " + texts.Name + " Success at Try#2");
                onSuccess();
            }, secondError =>
            {
                Log.Warning("Playfab: Error during " + texts.Name + " Try#2: " + secondError.Message);
                onFailure();
            }));
        });

    /// <summary>
    /// Uploads only over a copy that this process knew when it saved, or one of a shorter game. Another installation's
    /// longer game stays, and the frame loop is asked to look at it.
    /// </summary>
    private static void CompareWithCloudSave(Action upload, string? known, float playTime, bool isRetry = false) =>
        Outside.Backend.GetUserData([SAVE_DATA_ID], data =>
        {
            // A missing save or the known text is overwritten at once. Otherwise play time
            // decides: with 5000 in the cloud and 4000 here the upload is dropped and a look is
            // asked for; with 3000 in the cloud it goes ahead.
            if (data.TryGetValue(SAVE_DATA_ID, out string? text) && text != known && !CanReplace(text, playTime))
                checkForPlayfabData = true;
            else
                upload();
        }, error =>
        {
            Log.Warning("Playfab: Error during Save: " + error.Message);
            if (!isRetry)
                LogInAgain(() => CompareWithCloudSave(upload, known, playTime, isRetry: true));
        });

    /// <summary>
    /// An unreadable text gives false, so it stays until ReadCloudSave has given it up and made it
    /// the known one. Equal play time may be replaced.
    /// </summary>
    private static bool CanReplace(string text, float playTime) =>
        TryLoad(text) is { } save
        && save.playerStatLifeTime <= playTime
        && !IsFromNewerVersion(save);

    /// <summary>
    /// IsVersion goes first: it refuses null and malformed texts, which therefore count as not
    /// newer, and only then does the "!" hold.
    /// </summary>
    public static bool IsFromNewerVersion(SaveData save) =>
        IsVersion(save.gameVersion) && GameMath.CompareVersions(save.gameVersion!, Cheats.version) == GameMath.VersionComparisonResult.NEW;

    /// <summary>
    /// Null with haveReceivedAnySaveData set means that there is nothing to load and saving may
    /// start; null without it means that the answer is still open and uploads stay blocked.
    /// </summary>
    private static SaveData? ReadCloudSave(Dictionary<string, string> data)
    {
        if (!data.TryGetValue(SAVE_DATA_ID, out string? text))
        {
            Log.Message("Playfab: There was no save data.");
            haveReceivedAnySaveData = true;
            return null;
        }
        if (text.Length > 0)
            Log.Message("Playfab: Got Player Data: Save.");
        if (text.Length > 0 && TryLoad(text) is { } save)
        {
            haveReceivedAnySaveData = true;
            knownCloudSave = text;
            unreadableSince = null;
            return save;
        }
        // Starts the wait at the first unreadable answer and keeps that time on later ones. If it
        // began at 100, answers before 700 change nothing, and the first one from 700 on goes
        // further. No timer runs, so it takes another request to get there.
        unreadableSince ??= Clock.UnscaledTime;
        if (Clock.UnscaledTime - unreadableSince < UNREADABLE_SAVE_PERIOD)
            return null;
        // The text is given up only once it has been put aside. If that fails, the start time
        // stays, so the next answer tries again without a new wait. An empty text has nothing to
        // keep.
        if (text.Length > 0 && !SaveLoadManager.SetAside(text, "The cloud save can not be read."))
            return null;
        haveReceivedAnySaveData = true;
        // Making the unreadable text the known one lets the next Save pass the comparison and
        // overwrite it.
        knownCloudSave = text;
        unreadableSince = null;
        return null;
    }

    private static SaveData? TryLoad(string json)
    {
        // Any exception counts as unreadable, because the text comes from outside and a failed
        // load must not end the request that brought it.
        try
        {
            return SaveLoadManager.Load(json);
        }
        catch (Exception e)
        {
            Log.Warning("Playfab: Error while deserializing saveData: " + e.Message);
            return null;
        }
    }

    private static RewardData? ReadReward(Dictionary<string, string> data)
    {
        if (!data.TryGetValue(REWARD_DATA_ID, out string? text) || text.Length == 0)
            return null;
        Log.Message("Playfab: Got Player Data: Reward.");
        try
        {
            RewardData? reward = JsonConvert.DeserializeObject<RewardData>(text);
            // Thrown inside the try, so that an infinite or NaN amount ends like malformed JSON:
            // logged, and no reward.
            return reward is null || reward.IsFinite() ? reward : throw new JsonException("An amount is no number.");
        }
        catch (JsonException e)
        {
            Log.Warning("Playfab: Error while deserializing reward: " + e.Message);
            return null;
        }
    }
}
