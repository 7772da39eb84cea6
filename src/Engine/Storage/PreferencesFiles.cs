using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Engine.Host;

namespace Engine.Storage;

/// <summary>
/// The files of a preferences store: the newest state, the one before, and copies that grow old. Each starts
/// with a line that holds the SHA-256 of the rest, which is one JSON object.
/// </summary>
internal sealed class PreferencesFiles
{
    private const int HASH_LENGTH = 64;

    private static readonly JsonSerializerOptions format = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly string newest;
    private readonly string previous;
    private readonly AgingCopy hour;
    private readonly AgingCopy day;
    private readonly string[] older;

    /// <summary>While a state is stored, the one before is on its way to another name.</summary>
    private readonly Lock moving = new();

    public PreferencesFiles(string folder)
    {
        Folder = folder;
        newest = Path.Combine(folder, "preferences");
        previous = newest + ".previous";
        hour = new AgingCopy(newest + ".hour", TimeSpan.FromHours(1));
        day = new AgingCopy(newest + ".day", TimeSpan.FromDays(1));
        older = [previous, hour.Coming, hour.Path, day.Coming, day.Path];
    }

    public string Folder { get; }

    /// <summary>The newest of the damaged files that the last <see cref="Load"/> set aside, if any.</summary>
    public string? DamagedFile { get; private set; }

    /// <summary>The newest state that can be read. What is damaged is set aside under another name.</summary>
    public Dictionary<string, string> Load()
    {
        Directory.CreateDirectory(Folder);
        DamagedFile = null;
        foreach (string path in older.Prepend(newest))
        {
            if (!File.Exists(path))
                continue;
            if (Read(path) is { } values)
            {
                if (DamagedFile != null)
                    Log.Warning("The preferences were damaged; going on with " + Path.GetFileName(path) + " of " + File.GetLastWriteTime(path).ToString("g", CultureInfo.InvariantCulture) + ".");
                return values;
            }

            string aside = NameAside(path);
            File.Move(path, aside);
            DamagedFile ??= aside;
            Log.Warning("The file " + path + " is damaged; it is kept as " + Path.GetFileName(aside) + ".");
        }

        return [];
    }

    /// <summary>The older states that can be read, newest first, each read when its turn comes.</summary>
    public IEnumerable<Dictionary<string, string>> LoadOlder()
    {
        foreach (string path in older)
        {
            Dictionary<string, string>? values;
            lock (moving)
                values = File.Exists(path) ? Read(path) : null;
            if (values != null)
                yield return values;
        }
    }

    public void Save(Dictionary<string, string> values)
    {
        byte[] json = JsonSerializer.SerializeToUtf8Bytes(values, format);
        byte[] content = new byte[HASH_LENGTH + 1 + json.Length];
        Encoding.ASCII.GetBytes(Convert.ToHexStringLower(SHA256.HashData(json)), content);
        content[HASH_LENGTH] = (byte)'\n';
        json.CopyTo(content, HASH_LENGTH + 1);
        lock (moving)
            Write(content);
    }

    private void Write(byte[] content)
    {
        SafeFile.Write(newest, content, previous);
        try
        {
            hour.Refresh(content);
            day.Refresh(content);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The state is safe, and storing it again would only push out the one before.
            Log.Warning("An older copy of the preferences could not be kept: " + e.Message);
        }
    }

    private static Dictionary<string, string>? Read(string path)
    {
        ReadOnlySpan<byte> content = File.ReadAllBytes(path);
        if (content.Length <= HASH_LENGTH + 1)
            return null;
        ReadOnlySpan<byte> json = content[(HASH_LENGTH + 1)..];
        string hash = Encoding.ASCII.GetString(content[..HASH_LENGTH]);
        return hash == Convert.ToHexStringLower(SHA256.HashData(json))
            ? JsonSerializer.Deserialize<Dictionary<string, string>>(json)
            : null;
    }

    private static string NameAside(string path)
    {
        for (int n = 1; ; n++)
        {
            string aside = path + ".damaged-" + n;
            if (!File.Exists(aside))
                return aside;
        }
    }
}
