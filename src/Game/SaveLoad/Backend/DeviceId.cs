using Engine.Host;

namespace SaveLoad;

/// <summary>
/// The secret by which the backend knows a player without a profile. It is random, made at the first start, and kept
/// in a file that only the user can read, apart from the preferences that deleting the game empties. Never log it.
/// </summary>
internal static class DeviceId
{
    private const string FILE_NAME = "device-id";

    private static string? id;

    public static string Get() => id ??= Read() ?? Make();

    private static string? Read()
    {
        string? path = GetPath();
        if (path is null || !File.Exists(path))
            return null;
        string text = File.ReadAllText(path).Trim();
        return Guid.TryParseExact(text, "N", out _) ? text : null;
    }

    private static string Make()
    {
        string made = Guid.NewGuid().ToString("N");
        if (GetPath() is not { } path)
            return made;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.Delete(path);
            var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows())
                options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            using var writer = new StreamWriter(path, options);
            writer.Write(made);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("The device id could not be kept: " + e.Message);
        }
        return made;
    }

    private static string? GetPath() => Outside.Preferences.Folder is { } folder ? Path.Combine(folder, FILE_NAME) : null;
}
