using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Engine.Host;
using Engine.Storage;
using Newtonsoft.Json;

namespace Services;

/// <summary>
/// A backend in a folder. The profile in it names the player, so every installation that uses the folder, on this
/// machine or through a synchronised folder on another, is the same player.
/// </summary>
public sealed partial class LocalBackend(string folder) : IBackend
{
    private const int REFUSED = 1000;
    private const int OUT_OF_REACH = 2;
    private const long MAX_EVENTS = 2_000_000;

    private static readonly DateTime earliestTime = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    private readonly string players = Path.Combine(folder, "player");
    private readonly string titles = Path.Combine(folder, "title");
    private readonly Errands errands = new();

    // They stay for years, and a slow folder would hold up every save with them. Whoever writes to one gives it a new time.
    private readonly HashSet<(string Path, DateTime Written)> shorterGames = [];

    /// <summary>How far the server's clock is ahead of the system's.</summary>
    public TimeSpan ClockAhead { get; set; }

    public bool IsBusy => errands.AreOpen;

    public void LoginWithCustomId(string titleId, string customId, bool createAccount, Action<BackendLogin> onSuccess, Action<BackendError> onError) =>
        Request(() =>
        {
            string id = MakePlayerId(titleId + customId);
            try
            {
                return LogIn(id, createAccount);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                // The clock and the game go on without the folder.
                return new BackendLogin(id, false);
            }
        }, onSuccess, onError);

    public void LoginWithPlatformCode(string titleId, string authCode, bool createAccount, Action<BackendLogin> onSuccess, Action<BackendError> onError) =>
        Request(() => authCode.Length == 0 ? throw new InvalidDataException("Without a code there is no login.") : LogIn(MakePlayerId(titleId + authCode), createAccount), onSuccess, onError);

    public void GetUserData(IReadOnlyList<string> keys, Action<Dictionary<string, string>> onSuccess, Action<BackendError> onError) =>
        Request(() =>
        {
            Dictionary<string, string> answer = Read(players, keys);
            if (answer.TryGetValue(PlayfabManager.SAVE_DATA_ID, out string? save))
                answer[PlayfabManager.SAVE_DATA_ID] = FindLongerGame(save);
            return answer;
        }, onSuccess, onError);

    public void UpdateUserData(Dictionary<string, string> data, Action onSuccess, Action<BackendError> onError) =>
        Request(() =>
        {
            foreach ((string key, string value) in data)
                Write(GetPath(players, key), value);
        }, onSuccess, onError);

    public void GetTitleData(IReadOnlyList<string> keys, Action<Dictionary<string, string>> onSuccess, Action<BackendError> onError) =>
        Request(() => Read(titles, keys), onSuccess, onError);

    public void UpdatePlayerStatistics(Dictionary<string, int> statistics, Action onSuccess, Action<BackendError> onError) =>
        Request(() =>
        {
            var file = new JsonFile<Dictionary<string, int>>(Path.Combine(folder, "statistics.json"));
            Dictionary<string, int> all = file.Read();
            foreach ((string name, int value) in statistics)
                all[name] = value;
            file.Write(all);
        }, onSuccess, onError);

    public void WritePlayerEvent(string eventName, Dictionary<string, object> body, Action onSuccess, Action<BackendError> onError)
    {
        // The caller may go on using the map.
        string line = JsonConvert.SerializeObject(new { time = DateTime.UtcNow + ClockAhead, name = eventName, body });
        Request(() => GrowingFile.Append(Path.Combine(folder, "events.log"), line, MAX_EVENTS), onSuccess, onError);
    }

    public void GetServerTime(Action<DateTime> onSuccess, Action<BackendError> onError) =>
        Request(() =>
        {
            DateTime now = DateTime.UtcNow + ClockAhead;
            return now >= earliestTime ? now : throw new InvalidDataException("The system's clock is wrong: it says " + now.ToString("u") + ".");
        }, onSuccess, onError);

    private void Request(Action work, Action onSuccess, Action<BackendError> onError) =>
        errands.Run(work, onSuccess, e => onError(Explain(e)));

    private void Request<T>(Func<T> work, Action<T> onSuccess, Action<BackendError> onError) =>
        errands.Run(work, onSuccess, e => onError(Explain(e)));

    private static BackendError Explain(Exception e) =>
        new(e is InvalidDataException ? REFUSED : OUT_OF_REACH, e.Message);

    private BackendLogin LogIn(string newId, bool createAccount)
    {
        string profile = Path.Combine(folder, "profile");
        if (File.Exists(profile))
            return new BackendLogin(ReadProfile(profile), false);
        if (!createAccount)
            throw new InvalidDataException("This player is unknown.");

        // Only the last folder of the path is made: where the one above is missing, a disk or a synchronised folder is away.
        if (Directory.Exists(Path.GetDirectoryName(folder)))
            Directory.CreateDirectory(folder);
        Write(profile, newId);
        return new BackendLogin(newId, true);
    }

    private static string MakePlayerId(string secret) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)))[..16];

    private static string ReadProfile(string path)
    {
        string id = SharedFile.ReadAllText(path).Trim();
        return PlayerId().IsMatch(id) ? id : throw new IOException("The profile " + path + " is damaged.");
    }

    private Dictionary<string, string> Read(string area, IReadOnlyList<string> keys)
    {
        // A folder that is away for the moment must not look like a player without a save.
        CheckFolder();
        var answer = new Dictionary<string, string>();
        foreach (string key in keys)
        {
            string path = GetPath(area, key);
            if (File.Exists(path))
                answer[key] = SharedFile.ReadAllText(path);
        }

        return answer;
    }

    // Where two machines saved before they heard of each other, a synchronising program keeps one save under its name
    // and the other beside it, as "save (conflicted copy).txt" or the like.
    private string FindLongerGame(string save)
    {
        string path = GetPath(players, PlayfabManager.SAVE_DATA_ID);
        float? longest = null;
        foreach (string file in Directory.EnumerateFiles(players, PlayfabManager.SAVE_DATA_ID + "*.txt"))
        {
            try
            {
                (string, DateTime) copy = (file, File.GetLastWriteTimeUtc(file));
                if (file == path || shorterGames.Contains(copy))
                    continue;
                longest ??= GetPlayTime(save);
                if (longest == null)
                    break;
                string text = SharedFile.ReadAllText(file);
                if (GetPlayTime(text) is { } time && time > longest)
                    (save, longest) = (text, time);
                else
                    shorterGames.Add(copy);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Log.Warning("A save beside the cloud's can not be read: " + e.Message);
            }
        }

        return save;
    }

    /// <summary>Half a save has none.</summary>
    private static float? GetPlayTime(string save)
    {
        try
        {
            float? time = JsonConvert.DeserializeAnonymousType(save, new { playerStatLifeTime = 0f })?.playerStatLifeTime;
            return time < float.PositiveInfinity ? time : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private void Write(string path, string text)
    {
        CheckFolder();
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.WriteShared(path, Encoding.UTF8.GetBytes(text));
    }

    private void CheckFolder()
    {
        if (!Directory.Exists(folder))
            throw new DirectoryNotFoundException("The backend's folder " + folder + " is missing.");
    }

    private static string GetPath(string area, string key) =>
        Path.Combine(area, Uri.EscapeDataString(key).Replace(".", "%2E") + ".txt");

    [GeneratedRegex("^[0-9A-F]{16}$")]
    private static partial Regex PlayerId();
}
