using System.Globalization;
using System.Text;
using Engine.Host;

namespace Engine.Storage;

/// <summary>
/// The program's settings: lines "name = value" in a file that people may edit, apart from the
/// <see cref="Preferences"/> that a reset of the game empties. What nobody has set stands in the file as a
/// comment with its standard value.
/// </summary>
public sealed class Settings
{
    private readonly string? path;
    private readonly SortedDictionary<string, string> values = new(StringComparer.Ordinal);
    private readonly SortedDictionary<string, string> standards = new(StringComparer.Ordinal);
    private string written = "";

    /// <summary>Settings that live in memory only.</summary>
    public Settings()
    {
    }

    private Settings(string path) => this.path = path;

    /// <summary>Reads the file; a missing one is an empty one.</summary>
    public static Settings Open(string path)
    {
        var settings = new Settings(path);
        if (!File.Exists(path))
            return settings;
        settings.written = File.ReadAllText(path);
        foreach (string line in settings.written.Split('\n'))
        {
            int equals = line.IndexOf('=');
            if (equals > 0 && !line.TrimStart().StartsWith('#'))
                settings.values[line[..equals].Trim()] = line[(equals + 1)..].Trim();
        }

        return settings;
    }

    /// <summary>An empty value counts as none.</summary>
    public string Get(string name, string standard)
    {
        standards[name] = standard;
        return values.TryGetValue(name, out string? value) && value.Length > 0 ? value : standard;
    }

    /// <summary>The full path of a folder. People may write ~ for their own; other short paths count from the settings file.</summary>
    public string GetFolder(string name, string standard)
    {
        string folder = Get(name, standard);
        // No path holds one, but a damaged file may.
        if (folder.Contains('\0'))
            folder = standard;
        if (folder.Split('/', Path.DirectorySeparatorChar)[0] == "~")
            folder = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile) + folder[1..];
        return Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder, Path.GetDirectoryName(path) ?? Environment.CurrentDirectory));
    }

    /// <summary>The standard value also stands in for a text that is no number.</summary>
    public int Get(string name, int standard) =>
        int.TryParse(Get(name, standard.ToString(CultureInfo.InvariantCulture)), CultureInfo.InvariantCulture, out int value) ? value : standard;

    public bool Get(string name, bool standard) =>
        bool.TryParse(Get(name, standard ? "true" : "false"), out bool value) ? value : standard;

    public void Set(string name, string value) => values[name] = value.ReplaceLineEndings(" ");

    public void Set(string name, int value) => Set(name, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string name, bool value) => Set(name, value ? "true" : "false");

    /// <summary>Writes the file when anything in it would change.</summary>
    public void Save()
    {
        if (path == null)
            return;
        var text = new StringBuilder("# Remove the # before a line to change its value.\n");
        foreach (string name in values.Keys.Union(standards.Keys).Order(StringComparer.Ordinal))
        {
            if (values.TryGetValue(name, out string? value))
                text.Append(name).Append(" = ").Append(value).Append('\n');
            else
                text.Append("# ").Append(name).Append(" = ").Append(standards[name]).Append('\n');
        }

        string content = text.ToString();
        if (content == written)
            return;
        try
        {
            SafeFile.Write(path, Encoding.UTF8.GetBytes(content));
            written = content;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("The settings could not be saved: " + e.Message);
        }
    }
}
