namespace Engine.Storage;

/// <summary>
/// Texts, numbers and flags under keys. A change is visible at once and stored soon after by a thread of its
/// own; <see cref="Flush"/> returns when everything set before it is safely on the disk.
/// </summary>
public sealed class Preferences : IDisposable
{
    private readonly Dictionary<string, string> values = [];

    /// <summary>A store that lives in memory only.</summary>
    public Preferences()
    {
    }

    /// <summary>Opens the store kept in a folder, which is created when missing.</summary>
    public static Preferences Open(string folder) => throw new NotImplementedException();

    /// <summary>Where the store keeps its files; null for one in memory.</summary>
    public string? Folder { get; private set; }

    /// <summary>What the key held in the older copies of the store, newest first; copies without it are left out.</summary>
    public IEnumerable<string> GetOlder(string key) => [];

    public string GetString(string key, string fallback = "") => values.GetValueOrDefault(key, fallback);

    public int GetInt(string key, int fallback = 0) => throw new NotImplementedException();

    public bool GetBool(string key, bool fallback = false) => throw new NotImplementedException();

    public void SetString(string key, string value) => values[key] = value;

    public void SetInt(string key, int value) => throw new NotImplementedException();

    public void SetBool(string key, bool value) => throw new NotImplementedException();

    public bool HasKey(string key) => values.ContainsKey(key);

    public void DeleteKey(string key) => values.Remove(key);

    public void DeleteAll() => values.Clear();

    public void Flush()
    {
    }

    public void Dispose() => Flush();
}
