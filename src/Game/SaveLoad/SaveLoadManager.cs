using Newtonsoft.Json;

namespace SaveLoad;

/// <summary>Keeps the game's save: from the model to one text, into the preferences store and to the backend, and back.</summary>
public static partial class SaveLoadManager
{
    public const string SAVE_DATA_STRING = "save_data";

    /// <summary>Seconds; the frame loop advances it and saves when it reaches 300.</summary>
    public static float timeSinceLastSave;

    /// <summary>Stores and uploads the current state. Raises when it could not be generated or written.</summary>
    public static void Save(Simulator sim, bool hasEverHadPlayfabTime, DateTime lastOfflineEarnedTime) => throw new NotImplementedException();

    /// <summary>The stored save, or none.</summary>
    public static SaveData? Load() => throw new NotImplementedException();

    public static SaveData Load(string json) => throw new NotImplementedException();

    public static bool HasSave() => throw new NotImplementedException();

    public static string GetJsonOfCurrentState(Simulator sim, bool hasEverHadPlayfabTime, DateTime lastOfflineEarnedTime) => throw new NotImplementedException();

    /// <summary>
    /// What start-up may play, newest first: the save, then the older copies. Each is read only when its turn comes;
    /// a text that cannot be read is passed over. Start-up calls <see cref="SetAside"/> for each that fails to restore.
    /// </summary>
    public static IEnumerable<StoredSave> GetStoredSaves() => throw new NotImplementedException();

    /// <summary>Copies a save's text to a dated file that no later save touches, and remembers to tell the player.</summary>
    public static void SetAside(string text, string reason) => throw new NotImplementedException();
}
