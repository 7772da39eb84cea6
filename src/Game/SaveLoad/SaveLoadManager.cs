using System.Globalization;
using System.Text;
using Engine.Host;
using Engine.Storage;
using Newtonsoft.Json;

namespace SaveLoad;

/// <summary>Keeps the game's save: from the model to one text, into the preferences store and to the backend, and back.</summary>
public static partial class SaveLoadManager
{
    public const string SAVE_DATA_STRING = "save_data";
    public const string PLAYER_ID_STRING = "CurrentPlayfabId";

    private const string SET_ASIDE_STRING = "untold_set_aside";
    private const string REPLACED_STRING = "untold_replaced";
    private const string NO_SAVE = "unsetSaveData";

    private static (string Text, Task<SaveData?> Data)? early;

    /// <summary>Seconds between two saves at most.</summary>
    public const float SAVE_PERIOD = 300f;

    private const float RETRY_PERIOD = 5f;

    /// <summary>Seconds; the frame loop advances it and saves when it reaches <see cref="SAVE_PERIOD"/>.</summary>
    public static float timeSinceLastSave;

    /// <summary>The newest save did not reach the disk. The screens tell the player; the next good save clears it.</summary>
    public static bool hasSaveFailed;

    /// <summary>Where a save that could not be played was put, until the screens have told the player, who may close the game before.</summary>
    public static string? setAsideFile
    {
        get => GetUntold(SET_ASIDE_STRING);
        set => Outside.Preferences.SetString(SET_ASIDE_STRING, value ?? "");
    }

    /// <summary>Where this machine's game was put when another machine's took its place without all that was done here; told likewise.</summary>
    public static string? replacedFile
    {
        get => GetUntold(REPLACED_STRING);
        set => Outside.Preferences.SetString(REPLACED_STRING, value ?? "");
    }

    /// <summary>
    /// Stores and uploads the current state. Raises when it cannot be generated; a state that cannot be stored is
    /// tried again soon.
    /// </summary>
    public static void Save(Simulator sim, bool hasEverHadPlayfabTime, DateTime lastOfflineEarnedTime)
    {
        try
        {
            SaveData data = GenerateSaveData(sim, hasEverHadPlayfabTime, lastOfflineEarnedTime)!;
            // Every real game has a totem; a broken one must not replace the player's save.
            if (data.unlockedTotemIds.Count == 0)
                return;
            string json = JsonConvert.SerializeObject(data);
            Outside.Preferences.SetString(SAVE_DATA_STRING, EncodeString(json));
            Outside.Preferences.SetString(PLAYER_ID_STRING, PlayfabManager.playerId ?? "");
            PlayfabManager.Save(json, () => sim.lastSaveTime = data.saveTime);
            ReportWhenStored();
            Log.Guard(() => AdjustTracker.TrackLevelProgress(sim.numPrestiges, sim.GetWorld(GameMode.STANDARD).maxStageReached));
        }
        catch
        {
            OnSaveFailed();
            throw;
        }
    }

    /// <summary>Reads JSON, plain or encoded as the store holds it: people put saves that were set aside into the cloud's folder.</summary>
    public static SaveData Load(string text) =>
        JsonConvert.DeserializeObject<SaveData>(text.TrimStart().StartsWith('{') ? text : DecodeString(text)) ?? throw new JsonException("The save is empty.");

    public static bool HasSave() => Outside.Preferences.GetString(SAVE_DATA_STRING, NO_SAVE) != NO_SAVE;

    /// <summary>Begins to read the newest save in the background, for the next call of <see cref="GetStoredSaves"/>.</summary>
    public static void ReadEarly()
    {
        if (!HasSave())
            return;
        string text = Outside.Preferences.GetString(SAVE_DATA_STRING);
        early = (text, Task.Run(() => TryLoadStored(text)));
    }

    /// <summary>
    /// What start-up may play, newest first: the save, then the store's older copies. Each is read only when its turn
    /// comes, and has no data when it cannot be read. Start-up calls <see cref="SetAside"/> for each that it passes over.
    /// </summary>
    public static IEnumerable<StoredSave> GetStoredSaves()
    {
        // No save beside older copies means that the player deleted the game.
        if (!HasSave())
            yield break;
        var seen = new HashSet<string>();
        foreach (string? text in Outside.Preferences.GetOlder(SAVE_DATA_STRING).Prepend(Outside.Preferences.GetString(SAVE_DATA_STRING)))
        {
            if (seen.Add(text))
                yield return new StoredSave(text, Read(text));
        }
    }

    /// <summary>Where saves go that no later save may touch; none for a game that lives in memory only.</summary>
    public static string? SetAsideFolder => Outside.Preferences.Folder is { } folder ? Path.Combine(folder, "set-aside") : null;

    /// <summary>Copies a save's text to a dated file that no later save touches. The screens say where it lies.</summary>
    /// <returns>False when the disk refuses it; then nobody may delete what it is a copy of.</returns>
    public static bool SetAside(string text, string reason)
    {
        bool isKept = SetAside(text, reason, out string? path);
        setAsideFile = path ?? setAsideFile;
        return isKept;
    }

    /// <summary>The same without a word to the player.</summary>
    /// <param name="path">The file; none where there is no folder, or the disk refuses it.</param>
    public static bool SetAside(string text, string reason, out string? path)
    {
        path = null;
        if (SetAsideFolder is not { } folder)
            return true;
        string start = Path.Combine(folder, "save-" + GameMath.GetNow().ToString("yyyyMMdd-HHmmss-fff", CultureInfo.InvariantCulture));
        string file = start + ".txt";
        for (int i = 2; File.Exists(file); i++)
            file = $"{start}-{i}.txt";
        try
        {
            Directory.CreateDirectory(folder);
            SafeFile.Write(file, Encoding.UTF8.GetBytes(text));
            Log.Warning("A save was set aside as " + file + ": " + reason);
            path = file;
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("A save could not be set aside: " + e.Message);
            return false;
        }
    }

    /// <summary>The text of the current state, neither stored nor uploaded.</summary>
    public static string GetJsonOfCurrentState(Simulator sim, bool hasEverHadPlayfabTime, DateTime lastOfflineEarnedTime) =>
        JsonConvert.SerializeObject(GenerateSaveData(sim, hasEverHadPlayfabTime, lastOfflineEarnedTime));

    public static string EncodeString(string s) => Convert.ToBase64String(Encoding.UTF8.GetBytes(s));

    public static string DecodeString(string s) => Encoding.UTF8.GetString(Convert.FromBase64String(s));

    private static string? GetUntold(string key) => Outside.Preferences.GetString(key) is { Length: > 0 } file ? file : null;

    // Whoever loads a save changes it, so nobody gets it twice.
    private static SaveData? Read(string text)
    {
        Task<SaveData?>? data = early is { } read && read.Text == text ? read.Data : null;
        early = null;
        return data == null ? TryLoadStored(text) : data.Result;
    }

    private static SaveData? TryLoadStored(string text)
    {
        try
        {
            if (text.StartsWith('{'))
                Log.Message("Save file is not encoded");
            return Load(text);
        }
        catch (Exception e)
        {
            Log.Warning("A stored save cannot be read: " + e.Message);
            return null;
        }
    }

    private static void ReportWhenStored()
    {
        Preferences store = Outside.Preferences;
        Task.Run(store.Flush).ContinueWith(flush => FrameTasks.Post(() =>
        {
            if (flush.IsCompletedSuccessfully && flush.Result)
            {
                hasSaveFailed = false;
                Log.Message("Game saved.");
            }
            else
            {
                OnSaveFailed();
            }
        }), TaskScheduler.Default);
    }

    private static void OnSaveFailed()
    {
        hasSaveFailed = true;
        timeSinceLastSave = Math.Max(timeSinceLastSave, SAVE_PERIOD - RETRY_PERIOD);
    }
}
