using System.Globalization;
using Engine.Host;

namespace Engine.Storage;

/// <summary>
/// Texts, numbers and flags under keys. A change is visible at once and stored soon after by a thread of its
/// own; <see cref="Flush"/> returns when everything set before it is safely on the disk.
/// </summary>
public sealed class Preferences : IDisposable
{
    private const int TRIES = 20;
    private static readonly TimeSpan retryPause = TimeSpan.FromMilliseconds(50);
    private static readonly TimeSpan restAfterFailure = TimeSpan.FromSeconds(10);

    private readonly object gate = new();
    private readonly Dictionary<string, string> values;
    private readonly PreferencesFiles? files;
    private readonly Thread? writer;
    private long changed;
    private long stored;
    private long failed;
    private int waiting;
    private bool isClosing;

    /// <summary>A store that lives in memory only.</summary>
    public Preferences() : this([])
    {
    }

    private Preferences(Dictionary<string, string> values) => this.values = values;

    private Preferences(PreferencesFiles files) : this(files.Load())
    {
        this.files = files;
        writer = new Thread(StoreChanges) { Name = "Preferences", IsBackground = true };
        writer.Start();
    }

    /// <summary>Opens the store kept in a folder, which is created when missing.</summary>
    public static Preferences Open(string folder) => new(new PreferencesFiles(folder));

    /// <summary>Where the store keeps its files; null for one in memory.</summary>
    public string? Folder => files?.Folder;

    /// <summary>Where the newest state was put because it was damaged when the store was opened; null if all was well.</summary>
    public string? DamagedFile => files?.DamagedFile;

    public string GetString(string key, string fallback = "")
    {
        lock (gate)
            return values.GetValueOrDefault(key, fallback);
    }

    public int GetInt(string key, int fallback = 0) =>
        int.TryParse(GetString(key), CultureInfo.InvariantCulture, out int value) ? value : fallback;

    public void SetString(string key, string value)
    {
        lock (gate)
        {
            if (values.TryGetValue(key, out string? old) && old == value)
                return;
            values[key] = value;
            MarkChanged();
        }
    }

    public void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public bool HasKey(string key)
    {
        lock (gate)
            return values.ContainsKey(key);
    }

    public void DeleteAll()
    {
        lock (gate)
        {
            values.Clear();
            MarkChanged();
        }
    }

    /// <summary>What the key held in the older copies of the store, newest first; copies without it are left out.</summary>
    public IEnumerable<string> GetOlder(string key)
    {
        foreach (Dictionary<string, string> older in files?.LoadOlder() ?? [])
        {
            if (older.TryGetValue(key, out string? value))
                yield return value;
        }
    }

    /// <summary>Waits until all changes are on the disk. False when they could not be written; the log says why.</summary>
    public bool Flush()
    {
        if (files == null)
            return true;
        lock (gate)
        {
            long target = changed;
            failed = -1;
            waiting++;
            Monitor.PulseAll(gate);
            while (stored < target && failed < target)
                Monitor.Wait(gate);
            waiting--;
            return stored >= target;
        }
    }

    public void Dispose()
    {
        if (writer == null)
            return;
        Flush();
        lock (gate)
        {
            isClosing = true;
            Monitor.PulseAll(gate);
        }

        writer.Join();
    }

    private void MarkChanged()
    {
        changed++;
        Monitor.PulseAll(gate);
    }

    private void StoreChanges()
    {
        while (true)
        {
            Dictionary<string, string> state;
            long version;
            lock (gate)
            {
                while (stored == changed && !isClosing)
                    Monitor.Wait(gate);
                if (isClosing)
                    return;
                state = new Dictionary<string, string>(values);
                version = changed;
            }

            bool isStored = TryStore(state);
            lock (gate)
            {
                if (isStored)
                    stored = version;
                else
                    failed = version;
                Monitor.PulseAll(gate);
                if (!isStored && waiting == 0 && !isClosing)
                    Monitor.Wait(gate, restAfterFailure);
            }
        }
    }

    private bool TryStore(Dictionary<string, string> state)
    {
        for (int i = 1; ; i++)
        {
            try
            {
                files!.Save(state);
                return true;
            }
            catch (Exception e)
            {
                // Whatever it is, somebody may wait for an answer. A virus scanner or a synchronising program may hold the file for a moment.
                if (i == TRIES)
                {
                    Log.Error("The preferences could not be stored: " + e.Message);
                    return false;
                }

                Thread.Sleep(retryPause);
            }
        }
    }
}
